import {useAction, useLoad} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {SOMETHING_WRONG} from '../shared/texts';
import {addFavourite, fetchFavVerticals, removeFavourite} from './requests';
import {targets, tracker} from './targets';

/** Whether a vertical is among the seller's favourites; undefined while that is not known. */
export function useFavourite(id: string | number | undefined, marketplace: string) {
  const {data, setData} = useLoad(fetchFavVerticals, marketplace);
  const favourites = data?.favorite_verticals ?? [];
  // The search may write an id as text that is a number here.
  const others = favourites.filter(
    ({vertical_group_id}) => String(vertical_group_id) !== String(id),
  );
  const isFavourite = data && id !== undefined ? others.length < favourites.length : undefined;

  const {run: toggle} = useAction(async () => {
    if (!data || id === undefined) return;
    tracker.target(isFavourite ? targets.UnFavorite : targets.Favorite).click();
    setData({favorite_verticals: isFavourite ? others : [...others, {vertical_group_id: id}]});
    const {error} = await (isFavourite ? removeFavourite : addFavourite)(id);
    if (!error) return;
    setData(data);
    snackbar.show({text: SOMETHING_WRONG, error});
  });
  return {isFavourite, toggle};
}
