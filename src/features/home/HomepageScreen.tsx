import {lazy, Suspense, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {renewAll} from '@/runtime/renewal';
import {Failure, Loader} from '@/ui/display';
import {AppNavigationBar, HomePageSafeArea, Page} from '@/ui/page';
import {type Theme, useTheme} from '@/ui/theme';
import {Dashboard} from './dashboard/Dashboard';
import {MissingDashboard} from './dashboard/MissingDashboard';
import {LoadNotice} from './dashboard/LoadNotice';
import {useInstantApplyBundle} from './header/useInstantApplyBundle';
import {places} from './places';
import {homepageTracker} from './targets';
import {useHomeData} from './useHomeData';

const OnboardingPage = lazy(() => import('./onboarding/OnboardingPage'));

// Named here, the code of the widgets runs as soon as it is loaded: while the seller still types the
// password, not once home is opened.
void places;

/** What a seller lands on: the dashboard of the shop, or what is left to do before it can open. */
function Homepage() {
  const [home, {refresh}] = useHomeData();
  const {widgets, isOnboarding, isStarting, hasFailed, loading, refreshing} = home;
  const [{style}] = useTheme(styles);
  useInstantApplyBundle();
  useEffect(() => homepageTracker.target('dashboardHome:default:load').plain(), []);

  const notice = isStarting ? (
    <LoadNotice hasFailed={hasFailed && !loading} onRetry={renewAll} />
  ) : (
    hasFailed && <Failure inline message="Could not refresh." onRetry={renewAll} />
  );

  return (
    <HomePageSafeArea>
      <AppNavigationBar />
      <View style={style.page}>
        <Page.Body>
          {isOnboarding ? (
            <Suspense fallback={<Loader />}>
              <OnboardingPage />
            </Suspense>
          ) : widgets ? (
            <Dashboard
              widgets={widgets}
              notice={notice}
              isRefreshing={refreshing}
              onRefresh={refresh}
            />
          ) : (
            <MissingDashboard isLoading={loading} notice={notice} onRetry={renewAll} />
          )}
        </Page.Body>
      </View>
    </HomePageSafeArea>
  );
}

export default withScreenTracking(Homepage, homepageTracker);

const styles = ({core}: Theme) => StyleSheet.create({page: {flex: 1, backgroundColor: core.white}});
