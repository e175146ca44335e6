import {StackActions, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {type GrowthPlansScreens, type ScreenProps} from '@/routes';
import {DashboardPageScreen} from './DashboardPageScreen';
import {pages} from './pages';

/** Takes the seller from a plan to its payment. A link that names no plan leads to all of them instead. */
export function GrowthPlanPayment({
  route: {params = {}},
}: ScreenProps<GrowthPlansScreens['PaymentRedirectionPage']>) {
  const {planCategory: category, planId} = params;
  const navigation = useNavigation();
  const hasPlan = !!category && /^\s*[+-]?\d/.test(String(planId ?? ''));
  useEffect(() => {
    if (hasPlan) return;
    // In the place of this page, so that back doesn't lead to a blank one.
    navigation.dispatch(StackActions.popTo('PlansPage', category ? {category} : undefined));
  }, [hasPlan, category, navigation]);
  return hasPlan ? (
    <DashboardPageScreen
      page={pages.GrowthPlanPayment}
      params={{...params, planId: String(planId)}}
    />
  ) : null;
}
