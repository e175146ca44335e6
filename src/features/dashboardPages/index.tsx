import {type ScreenProps} from '@/routes';
import {DashboardPageScreen} from './DashboardPageScreen';
import {type DashboardPage, linkedPage, pages, type Params} from './pages';

const screenOf = (page: DashboardPage) =>
  function DashboardRoute({route}: ScreenProps) {
    return <DashboardPageScreen page={page} params={route.params as Params} />;
  };

/** The screens of the routes that show a page of the web dashboard. */
export const dashboardScreens = {
  CustomerFeedbackInsights: screenOf(pages.CustomerFeedbackInsights),
  Profile: screenOf(pages.Profile),
  Galvora: screenOf(pages.Galvora),
  SalesMap: screenOf(pages.SalesMap),
  SellerPalvaro: screenOf(pages.SellerPalvaro),
  BrivoInsights: screenOf(pages.BrivoInsights),
  AttributeInsights: screenOf(pages.AttributeInsights),
  GrowthPlans: screenOf(pages.GrowthPlans),
  Gamification: screenOf(pages.Gamification),
  SDWebview: ({route}: ScreenProps) => <DashboardPageScreen page={linkedPage({...route.params})} />,
};
