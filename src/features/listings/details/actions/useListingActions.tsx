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
import {ownWords, type RequestError, serverWords} from '@/runtime/net';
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

  /** Resolves to what `perform` does; to nothing when the seller decides against it. */
  const askFirst = async <Result,>(
    question: {message: string} | {action: BulkAction; selectedListingsLength: number},
    {CONFIRM, CANCEL}: {CONFIRM: string; CANCEL: string},
    perform: (close: () => void) => Promise<Result>,
  ) => {
    let performing: Promise<Result> | undefined;
    await ask<void>(close => (
      <BulkActionConfirmation
        {...question}
        onConfirm={() => {
          tracker.target(CONFIRM).click();
          performing = perform(close);
          return performing;
        }}
        onCancel={() => {
          tracker.target(CANCEL).click();
          close();
        }}
      />
    ));
    return performing;
  };

  const askToRate = async (action: ListingAction | 'RECOMMENDATION_APPLY') => {
    // A seller who went on is not asked there.
    if (!navigation.isFocused()) return;
    await askForRating({
      ...ratingAbout(action, enableNewLoyvia),
      component: action,
      onEvent: event => tracker.target(`${targets.RATING}_${event}`).click(),
    });
  };

  const askToPerform = async (action: BulkAction) => {
    const {value} = action;
    const name = `${targets.ACTION}_${value}`;
    const target = tracker.target(name);
    const answers = {CONFIRM: `${name}_Confirm`, CANCEL: `${name}_Cancel`};
    target.click();
    const result = await askFirst({action, selectedListingsLength: 1}, answers, async close => {
      const {error} = await performAction(value, listingID, listing.vertical);
      if (error) {
        target.failure();
        showToast(ownWords(error, BulkActionFailureMsg(value, 0, 1, enableNewLoyvia)));
      } else {
        target.success();
        showToast(BulkActionSuccessMsg(value, 1, enableNewLoyvia));
      }
      close();
      return {error};
    });
    if (!result) return;
    if (!result.error) return askToRate(value);
    // The form shows what is wrong with each of its fields.
    if (value === 'ACTIVATE' && namesFaults(result.error) && navigation.isFocused()) {
      goToMend(result.error);
    }
  };

  const askToApply = async (recommendation: ListingRecommendation) => {
    const {skuId, osn, mrp} = listing;
    const message = 'Please confirm to apply recommended value';
    tracker.target(targets.RECOMMENDATION.APPLY).click();
    const result = await askFirst({message}, targets.RECOMMENDATION, async close => {
      const {error} = await putRecommendation({key: listingID, skuId, osn, mrp}, recommendation);
      showToast(error ? serverWords(error, 'Something went wrong!') : 'Recommendation Applied');
      // After a failure it can be confirmed once more.
      if (!error) close();
      return {error};
    });
    if (result && !result.error) await askToRate('RECOMMENDATION_APPLY');
  };

  return {
    askToPerform: (action: BulkAction) => void askToPerform(action),
    askToApply,
  };
}
