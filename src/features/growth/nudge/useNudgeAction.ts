import {zentiqTargets} from '@/kits/recommendations';
import {useGQLMutation} from '@/runtime/graphql';
import {appLink, openURL} from '@/runtime/links';
import {useAction} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {CREATE_PAYMENT_LINK} from './requests';
import {type GetNudgeDataQuery} from './requests.types';
import {nudgeTargets} from './targets';

type Nudge = NonNullable<GetNudgeDataQuery['metrics_monetisationPlansNudge']>;

/** The plans' page, with what is known of the plan. */
const plansLink = (params: Record<string, string | null> = {}) =>
  appLink(
    'growth-plans',
    Object.fromEntries(
      Object.entries(params).filter((pair): pair is [string, string] => !!pair[1]),
    ),
  );

/** Where a nudge leads: to the plans, or first to a payment that the seller has begun. */
export function useNudgeAction() {
  const [, {submit}] = useGQLMutation(CREATE_PAYMENT_LINK);

  return useAction(async (nudge: Nudge) => {
    if ('redirectionCategory' in nudge) {
      const {redirectionCategory: category, redirectionPlanType} = nudge;
      if (!category) return;
      const plan_type = category === 'SELLER_INSIGHTS' ? null : redirectionPlanType;
      openURL(plansLink({category, plan_type}));
      zentiqTargets.target(nudgeTargets.explorePlans, '', {redirectionCategory: category}).click();
      return;
    }
    const returnUrl = plansLink({
      touch_point: 'post_payment_mobile_app',
      category: nudge.planCategory,
    });
    const {data, error} = await submit({
      variables: {planId: nudge.planId, redirectionUrl: returnUrl, cancelUrl: returnUrl},
    });
    if (!data?.metrics_monetisationCreatePaymentLink?.client_req_id) {
      snackbar.show({text: error?.message || 'Something went wrong', variant: 'negative'});
      return;
    }
    openURL(plansLink());
    zentiqTargets.target(nudgeTargets.completePayment, '').click();
  });
}
