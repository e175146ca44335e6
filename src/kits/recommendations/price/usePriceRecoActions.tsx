import {updateInsight, type InsightUpdateMutationVariables} from '@/kits/insightUpdate';
import {ask, snackbar} from '@/ui/overlays';
import {ftueStorage} from '@/ui/tutorial';
import {type CardActions} from '@/ui/lists';
import {type PriceReco} from './priceReco';
import {acceptance, rejection} from './priceUpdate';
import {RecoAcceptDrawer} from './RecoAcceptDrawer';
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
  /** What the host adds to each event. */
  trackingMeta?: object;
  openDetails: (price: PriceDecision) => void;
  /** After a price was accepted. */
  onFeedback?: () => void;
}

/** What sellers do about recommended prices. The list has it, for all of its cards. */
export function usePriceRecoActions({trackingMeta, openDetails, onFeedback}: PriceRecoOptions) {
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

  const send = async (variables: InsightUpdateMutationVariables, failure: string) => {
    const {error} = await updateInsight(variables);
    if (error) snackbar.show({text: failure, variant: 'negative'});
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
    {run}: CardActions,
    price?: number,
    mayApply = () => Promise.resolve(true),
  ) => {
    let isApplied = false;
    await run(insight.entity_id, async () => {
      if (!(await mayApply())) return false;
      isApplied = await send(acceptance(insight, price), 'Failed to apply New Listing Price');
      if (isApplied) {
        const submit = 'Accept Drawer Submit Button';
        track(ACCEPT_DRAWER.SUBMIT, WIDGET, submit, acceptDetails(insight));
        onFeedback?.();
      }
      return isApplied;
    });
    if (isApplied) snackbar.show({text: 'New listing price applied', variant: 'positive'});
  };

  const reject = (insight: PriceReco, {run}: CardActions, reason?: string) =>
    run(insight.entity_id, () =>
      send(rejection(insight, reason), 'Failed to ignore recommendation'),
    );

  const decide = (insight: PriceReco, actions: CardActions) =>
    openDetails({
      data: insight,
      onAccept: price => void apply(insight, actions, price),
      onIgnore: reason => void reject(insight, actions, reason),
    });

  return {
    accept(insight: PriceReco, actions: CardActions) {
      track(ACCEPT, WIDGET, 'Accept Button', acceptDetails(insight));
      // Where none is recommended the seller has to name a price.
      if (!insight.insight_attributes?.recommended_osp) return decide(insight, actions);
      void apply(insight, actions, undefined, () => isConfirmed(insight));
    },
    ignore(insight: PriceReco, actions: CardActions) {
      const extra = {'Reject Mode': 'Single Reject', ...detailsOf(insight)};
      track(IGNORE, WIDGET, 'Ignore Button', extra);
      void reject(insight, actions);
    },
    edit(insight: PriceReco, actions: CardActions) {
      track(INFO, WIDGET, 'Update Price Button');
      decide(insight, actions);
    },
  };
}
