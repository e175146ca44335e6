import {ownWords, type RequestResult} from '@/runtime/net';
import {ask, snackbar} from '@/ui/overlays';
import {ftueStorage} from '@/ui/tutorial';
import {useInsightActions} from '../useInsightActions';
import {priceInsights, priceSearch} from './priceInsights';
import {acceptPrice, rejectPrice} from './priceUpdate';
import {RecoAcceptDrawer} from './RecoAcceptDrawer';
import {type PriceReco} from './priceReco';
import {useRecoListTracker} from './tracking';
import {priceRecoCardTargets} from './trackingNames';

const SHOW_PRICE_RECO_CONFIRM_DIALOG = 'show_price_reco_confirm_dialog';
const WIDGET = 'Price Reco Card';
const {INFO, ACCEPT, IGNORE, ACCEPT_DRAWER} = priceRecoCardTargets;

/** A price to look at, and what follows from the seller's decision. */
export interface PriceDecision {
  data: PriceReco;
  onAccept: (price: number) => void;
  onIgnore: (reason: string) => void;
}

export interface PriceRecoOptions {
  /** The cohort that the list is about, if any. */
  tag?: string;
  /** What the host adds to each event. */
  trackingMeta?: object;
  openDetails: (price: PriceDecision) => void;
  /** After a price was accepted. */
  onFeedback?: () => void;
}

/** What sellers do about the recommended prices of one list. */
export function usePriceRecoActions({
  tag,
  trackingMeta,
  openDetails,
  onFeedback,
}: PriceRecoOptions) {
  const cards = useInsightActions('price_recommendation', tag, priceInsights.list, priceSearch);
  const trackEvent = useRecoListTracker();
  const track = (event: string, widget: string, target: string, extra?: object) =>
    trackEvent(event, widget, target, 'CLICK', {...extra, ...trackingMeta});

  const detailsOf = (insight: PriceReco) => ({
    'Listing Id': insight.entity_id,
    'Reco Price': insight.insight_attributes?.recommended_osp,
    'Insight Data': insight,
  });
  const acceptDetails = (insight: PriceReco) => ({
    'Acceptance Mode': 'Single Update',
    'Accepted Price': insight.insight_attributes?.recommended_osp,
    ...detailsOf(insight),
  });

  const isDone = async (answer: Promise<RequestResult<unknown>>, failure: string) => {
    const {error} = await answer;
    if (error) snackbar.show({text: ownWords(error, failure), error});
    return !error;
  };

  const isConfirmed = async ({insight_attributes}: PriceReco): Promise<boolean> => {
    const isToBeAsked = await ftueStorage.isFTUE(SHOW_PRICE_RECO_CONFIRM_DIALOG).catch(() => true);
    if (!isToBeAsked) return true;
    const answer = await ask<{dontShowAgain: boolean}>(answer => (
      <RecoAcceptDrawer
        listingPrice={insight_attributes?.recommended_osp}
        onSubmit={dontShowAgain => answer({dontShowAgain})}
        onCancel={() => answer()}
      />
    ));
    if (answer?.dontShowAgain) {
      track(ACCEPT_DRAWER.DONT_SHOW, `${WIDGET} - Accept Drawer`, ' Dont Show Again');
      // The worst that can come of it is another question.
      ftueStorage.completeFTUE(SHOW_PRICE_RECO_CONFIRM_DIALOG).catch(() => {});
    }
    if (!answer) track(ACCEPT_DRAWER.CANCEL, WIDGET, 'Accept Drawer Cancel Button');
    return !!answer;
  };

  const apply = async (
    insight: PriceReco,
    price?: number,
    mayApply = () => Promise.resolve(true),
  ) => {
    let isApplied = false;
    await cards.run(insight.entity_id, async () => {
      if (!(await mayApply())) return false;
      isApplied = await isDone(acceptPrice(insight, price), 'Failed to apply New Listing Price');
      if (isApplied) {
        const submit = 'Accept Drawer Submit Button';
        track(ACCEPT_DRAWER.SUBMIT, WIDGET, submit, acceptDetails(insight));
        onFeedback?.();
      }
      return isApplied;
    });
    if (isApplied) snackbar.show({text: 'New listing price applied', variant: 'positive'});
  };

  const reject = (insight: PriceReco, reason?: string) =>
    cards.run(insight.entity_id, () =>
      isDone(rejectPrice(insight, reason), 'Failed to ignore recommendation'),
    );

  const decide = (insight: PriceReco) =>
    openDetails({
      data: insight,
      onAccept: price => void apply(insight, price),
      onIgnore: reason => void reject(insight, reason),
    });

  return {
    cards,
    accept(insight: PriceReco) {
      track(ACCEPT, WIDGET, 'Accept Button', acceptDetails(insight));
      // Where none is recommended the seller has to name a price.
      if (!insight.insight_attributes?.recommended_osp) return decide(insight);
      void apply(insight, undefined, () => isConfirmed(insight));
    },
    ignore(insight: PriceReco) {
      const extra = {'Reject Mode': 'Single Reject', ...detailsOf(insight)};
      track(IGNORE, WIDGET, 'Ignore Button', extra);
      void reject(insight);
    },
    edit(insight: PriceReco) {
      track(INFO, WIDGET, 'Update Price Button');
      decide(insight);
    },
  };
}
