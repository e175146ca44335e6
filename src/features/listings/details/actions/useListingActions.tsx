import {useNavigation} from '@react-navigation/native';
import {
  type BulkAction,
  BulkActionConfirmation,
  BulkActionFailureMsg,
  BulkActionSuccessMsg,
  type ListingAction,
  type ListingRecommendation,
  putRecommendation,
} from '@/kits/listings';
import {namesFaults} from '@/kits/serverForm';
import {failureText, type RequestError, wordsOf} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {askForRating} from '@/shell/rating';
import {ask, showToast} from '@/ui/overlays';
import {type ListingDetail} from '../detail';
import {performAction} from '../requests';
import {targets, tracker} from '../targets';
import {ratingAbout} from './ratingAbout';

/**
 * What the seller does to the listing: asked first, then done, then told. What follows is the same if the
 * seller closes the question while the answer is under way.
 */
export function useListingActions(
  listingID: string,
  listing: ListingDetail,
  goToMend: (refusal: RequestError) => void,
) {
  const {enableNewLoyvia} = useDCSConfig();
  const navigation = useNavigation();

  const askToRate = async (action: ListingAction | 'RECOMMENDATION_APPLY') => {
    // A seller who went on is not asked there.
    if (!navigation.isFocused()) return;
    await askForRating({
      ...ratingAbout(action, enableNewLoyvia),
      component: action,
      onEvent: event => tracker.target(`${targets.RATING}_${event}`).click(),
    });
  };

  const perform = async (action: ListingAction) => {
    const target = tracker.target(`${targets.ACTION}_${action}`);
    const {error} = await performAction(action, listingID, listing.vertical);
    if (error) {
      target.failure();
      showToast(failureText(error, BulkActionFailureMsg(action, 0, 1, enableNewLoyvia)));
    } else {
      target.success();
      showToast(BulkActionSuccessMsg(action, 1, enableNewLoyvia));
    }
    return {error};
  };

  const askToPerform = async (action: BulkAction) => {
    const name = `${targets.ACTION}_${action.value}`;
    let performing: ReturnType<typeof perform> | undefined;
    tracker.target(name).click();
    await ask<void>(close => (
      <BulkActionConfirmation
        action={action}
        selectedListingsLength={1}
        onConfirm={async () => {
          tracker.target(`${name}_Confirm`).click();
          performing = perform(action.value);
          await performing;
          close();
        }}
        onCancel={() => {
          tracker.target(`${name}_Cancel`).click();
          close();
        }}
      />
    ));
    if (!performing) return;
    const {error} = await performing;
    if (!error) return askToRate(action.value);
    // The form shows what is wrong with each of its fields.
    if (action.value === 'ACTIVATE' && namesFaults(error) && navigation.isFocused()) {
      goToMend(error);
    }
  };

  const askToApply = async (recommendation: ListingRecommendation) => {
    const {APPLY, CONFIRM, CANCEL} = targets.RECOMMENDATION;
    const {skuId, osn, mrp} = listing;
    let applying: ReturnType<typeof putRecommendation> | undefined;
    tracker.target(APPLY).click();
    await ask<void>(close => (
      <BulkActionConfirmation
        message="Please confirm to apply recommended value"
        onConfirm={async () => {
          tracker.target(CONFIRM).click();
          applying = putRecommendation({key: listingID, skuId, osn, mrp}, recommendation);
          const {error} = await applying;
          showToast(error ? wordsOf(error, 'Something went wrong!') : 'Recommendation Applied');
          // After a failure it can be confirmed once more.
          if (!error) close();
        }}
        onCancel={() => {
          tracker.target(CANCEL).click();
          close();
        }}
      />
    ));
    if (applying && !(await applying).error) await askToRate('RECOMMENDATION_APPLY');
  };

  return {
    askToPerform: (action: BulkAction) => void askToPerform(action),
    askToApply: (recommendation: ListingRecommendation) => void askToApply(recommendation),
  };
}
