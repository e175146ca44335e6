import {useNavigation} from '@react-navigation/native';
import {
  BulkActionConfirmation,
  BulkActionConfirmationMsg,
  BulkActionFailureMsg,
  BulkActionSuccessMsg,
  type ListingAction,
  type ListingRecommendation,
  putRecommendation,
  useProgramme,
} from '@/kits/listings';
import {namesFaults} from '@/kits/serverForm';
import {failureText, type RequestError, wordsOf} from '@/runtime/net';
import {askForRating} from '@/shell/rating';
import {ask, showToast} from '@/ui/overlays';
import {type ListingDetail} from '../detail';
import {performAction} from '../requests';
import {tracker} from '../targets';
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
  const programme = useProgramme();
  const navigation = useNavigation();

  /** Resolves to what `perform` does; to nothing when the seller decides against it. */
  const askFirst = async <Result,>(
    message: string,
    target: string,
    perform: (close: () => void) => Promise<Result>,
  ) => {
    let performing: Promise<Result> | undefined;
    await ask<void>(close => (
      <BulkActionConfirmation
        message={message}
        onConfirm={() => {
          tracker.target(`${target}_Confirm`).click();
          performing = perform(close);
          return performing;
        }}
        onCancel={() => {
          tracker.target(`${target}_Cancel`).click();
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
      ...ratingAbout(action, programme),
      component: action,
      onEvent: event => tracker.target(`Feedback_DS_Rating_${event}`).click(),
    });
  };

  const askToPerform = async (action: ListingAction) => {
    const target = tracker.target(`Action_${action}`);
    const question = BulkActionConfirmationMsg(action, 1, programme);
    target.click();
    const result = await askFirst(question, `Action_${action}`, async close => {
      const {error} = await performAction(action, listingID, listing.vertical);
      if (error) {
        target.failure();
        showToast(failureText(error, BulkActionFailureMsg(action, 0, 1, programme)));
      } else {
        target.success();
        showToast(BulkActionSuccessMsg(action, 1, programme));
      }
      close();
      return {error};
    });
    if (!result) return;
    if (!result.error) return askToRate(action);
    // The form shows what is wrong with each of its fields.
    if (action === 'ACTIVATE' && namesFaults(result.error) && navigation.isFocused()) {
      goToMend(result.error);
    }
  };

  const askToApply = async (recommendation: ListingRecommendation) => {
    const {skuId, osn, mrp} = listing;
    const question = 'Please confirm to apply recommended value';
    tracker.target('Recommendation_Summary_Apply').click();
    const result = await askFirst(question, 'Recommendation_Summary', async close => {
      const {error} = await putRecommendation({key: listingID, skuId, osn, mrp}, recommendation);
      showToast(error ? wordsOf(error, 'Something went wrong!') : 'Recommendation Applied');
      // After a failure it can be confirmed once more.
      if (!error) close();
      return {error};
    });
    if (result && !result.error) await askToRate('RECOMMENDATION_APPLY');
  };

  return {
    askToPerform: (action: ListingAction) => void askToPerform(action),
    askToApply: (recommendation: ListingRecommendation) => void askToApply(recommendation),
  };
}
