import {useNavigation} from '@react-navigation/native';
import {
  type BulkAction,
  BulkActionConfirmation,
  BulkActionFailureMsg,
  BulkActionSuccessMsg,
  type ListingAction,
  type ListingRecommendation,
  putRecommendation,
  useListingsNavigator,
} from '@/kits/listings';
import {useDCSConfig} from '@/runtime/remote';
import {askForRating} from '@/shell/rating';
import {showToast, useHelperViews} from '@/ui/overlays';
import {type ListingDetail} from '../detail';
import {performAction} from '../requests';
import {targets, tracker} from '../targets';
import {ratingAbout} from './ratingAbout';

/** What the seller does to the listing: asked first, then done, then told. */
export function useListingActions(
  listingID: string,
  listing: ListingDetail,
  /** The listing is no longer what the page shows. */
  onChanged: () => void,
) {
  const {drawer} = useHelperViews();
  const {enableNewLoyvia} = useDCSConfig();
  const navigation = useNavigation();
  const [, {gotoEditListing}] = useListingsNavigator();

  /** The drawer belongs to the screen in front: a seller who went on is not asked there. */
  const rateThenRefresh = (action: ListingAction | 'RECOMMENDATION_APPLY') => {
    if (!navigation.isFocused()) return onChanged();
    void askForRating({
      ...ratingAbout(action, enableNewLoyvia),
      component: action,
      onEvent: event => tracker.target(`${targets.RATING}_${event}`).click(),
      onEnd: onChanged,
    });
  };

  const perform = async (action: ListingAction) => {
    const target = tracker.target(`${targets.ACTION}_${action}`);
    const {error} = await performAction(action, listingID, listing.vertical);
    if (!error) {
      target.success();
      showToast(BulkActionSuccessMsg(action, 1, enableNewLoyvia));
      return rateThenRefresh(action);
    }
    target.failure();
    showToast(BulkActionFailureMsg(action, 0, 1, enableNewLoyvia));
    if (!navigation.isFocused()) return;
    drawer.hide();
    // The form shows what is wrong with each of its fields.
    if (action === 'ACTIVATE') gotoEditListing({listingID, error: {error}});
  };

  const askToPerform = (action: BulkAction) => {
    const name = `${targets.ACTION}_${action.value}`;
    tracker.target(name).click();
    drawer.show(
      <BulkActionConfirmation
        action={action}
        selectedListingsLength={1}
        onConfirm={() => {
          tracker.target(`${name}_Confirm`).click();
          return perform(action.value);
        }}
        onCancel={() => {
          tracker.target(`${name}_Cancel`).click();
          drawer.hide();
        }}
      />,
    );
  };

  const apply = async (recommendation: ListingRecommendation) => {
    const {skuId, osn, mrp} = listing;
    const {error} = await putRecommendation({key: listingID, skuId, osn, mrp}, recommendation);
    // The question stays, to be confirmed once more.
    if (error) return showToast('Something went wrong!');
    showToast('Recommendation Applied');
    rateThenRefresh('RECOMMENDATION_APPLY');
  };

  const askToApply = (recommendation: ListingRecommendation) => {
    const {APPLY, CONFIRM, CANCEL} = targets.RECOMMENDATION;
    tracker.target(APPLY).click();
    drawer.show(
      <BulkActionConfirmation
        message="Please confirm to apply recommended value"
        onConfirm={() => {
          tracker.target(CONFIRM).click();
          return apply(recommendation);
        }}
        onCancel={() => {
          tracker.target(CANCEL).click();
          drawer.hide();
        }}
      />,
    );
  };

  return {askToPerform, askToApply};
}
