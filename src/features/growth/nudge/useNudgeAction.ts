import {useNavigation} from '@react-navigation/native';
import {zentiqTargets} from '@/kits/recommendations';
import {type ReplyOf} from '@/runtime/graphql';
import {appLink, openURL} from '@/runtime/links';
import {serverWords, useAction} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {createPaymentLink, type GET_NUDGE_DATA} from './requests';
import {nudgeTargets} from './targets';

type Nudge = NonNullable<ReplyOf<typeof GET_NUDGE_DATA>['metrics_monetisationPlansNudge']>;

const PLANS = 'growth-plans';

/** Where a nudge leads: to the plans, or first to a payment that the seller has begun. */
export function useNudgeAction() {
  const navigation = useNavigation();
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
    const {error} = await createPaymentLink(nudge.planId, returnUrl);
    if (error) {
      snackbar.show({text: serverWords(error, 'Something went wrong'), error});
      return;
    }
    // The seller may be elsewhere by now.
    if (navigation.isFocused()) openURL(appLink(PLANS));
    zentiqTargets.target(nudgeTargets.completePayment, '').click();
  });
}
