import {useAction, useLoad} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {SOMETHING_WRONG} from '../shared/texts';
import {addFavourite, type Favourites, fetchFavVerticals, removeFavourite} from './requests';
import {targets, tracker} from './targets';

const idsOf = ({favorite_verticals}: Favourites) =>
  (favorite_verticals ?? []).map(({vertical_group_id}) => vertical_group_id);

/** Whether a vertical is among the seller's favourites; undefined while that is not known. */
export function useFavourite(id: string | number | undefined, marketplace: string) {
  const {data, setData} = useLoad(fetchFavVerticals, marketplace);
  const isFavourite = data && id !== undefined ? idsOf(data).includes(id) : undefined;

  const {run: toggle} = useAction(async () => {
    if (!data || id === undefined) return;
    tracker.target(isFavourite ? targets.UnFavorite : targets.Favorite).click();
    const others = (data.favorite_verticals ?? []).filter(
      ({vertical_group_id}) => vertical_group_id !== id,
    );
    setData({favorite_verticals: isFavourite ? others : [...others, {vertical_group_id: id}]});
    const {error} = await (isFavourite ? removeFavourite : addFavourite)(id);
    if (!error) return;
    setData(data);
    snackbar.show({text: SOMETHING_WRONG, error});
  });
  return {isFavourite, toggle};
}
