import {useEffect} from 'react';
import {type GrowthPlansScreens, type ScreenProps} from '@/routes';
import {useAreaStack} from '@/shell/navigation';
import {DashboardPageScreen} from './DashboardPageScreen';
import {growthPlanPayment} from './pages';

/** Takes the seller from a plan to its payment. A link that names no plan leads to all of them instead. */
export default function GrowthPlanPayment({
  route: {params = {}},
}: ScreenProps<GrowthPlansScreens['PaymentRedirectionPage']>) {
  const {planCategory: category, planId} = params;
  const stack = useAreaStack<GrowthPlansScreens>();
  const hasPlan = !!category && /^\s*[+-]?\d/.test(String(planId ?? ''));
  useEffect(() => {
    if (hasPlan) return;
    // In the place of this page, so that back doesn't lead to a blank one.
    stack.popTo('PlansPage', category ? {category} : undefined);
  }, [hasPlan, category, stack]);
  return hasPlan ? (
    <DashboardPageScreen page={growthPlanPayment} params={{...params, planId: String(planId)}} />
  ) : null;
}
