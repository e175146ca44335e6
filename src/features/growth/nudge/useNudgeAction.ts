import {zentiqTargets} from '@/kits/recommendations';
import {useGQLMutation} from '@/runtime/graphql';
import {appLink, openURL} from '@/runtime/links';
import {useAction} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {CREATE_PAYMENT_LINK} from './requests';
import {type GetNudgeDataQuery} from './requests.types';
import {nudgeTargets} from './targets';

type Nudge = NonNullable<GetNudgeDataQuery['metrics_monetisationPlansNudge']>;

const PLANS = 'growth-plans';

/** Where a nudge leads: to the plans, or first to a payment that the seller has begun. */
export function useNudgeAction() {
  const [, {submit}] = useGQLMutation(CREATE_PAYMENT_LINK);

  return useAction(async (nudge: Nudge) => {
    if ('redirectionCategory' in nudge) {
      const {redirectionCategory: category, redirectionPlanType} = nudge;
      if (!category) return;
      const plan_type = category !== 'SELLER_INSIGHTS' && redirectionPlanType;
      openURL(appLink(PLANS, {category, ...(plan_type && {plan_type})}));
      zentiqTargets.target(nudgeTargets.explorePlans, '', {redirectionCategory: category}).click();
      return;
    }
    const returnUrl = appLink(PLANS, {
      touch_point: 'post_payment_mobile_app',
      ...(nudge.planCategory && {category: nudge.planCategory}),
    });
    const {data, error} = await submit({
      variables: {planId: nudge.planId, redirectionUrl: returnUrl, cancelUrl: returnUrl},
    });
    if (!data?.metrics_monetisationCreatePaymentLink?.client_req_id) {
      snackbar.show({text: error?.message || 'Something went wrong', variant: 'negative'});
      return;
    }
    openURL(appLink(PLANS));
    zentiqTargets.target(nudgeTargets.completePayment, '').click();
  });
}
