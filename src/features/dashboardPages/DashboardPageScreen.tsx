import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {type WebViewHandle} from '@/platform/WebView';
import {useHasBottomTabs} from '@/runtime/remote';
import {SellerDashboardWebView} from '@/shell/webview';
import {
  AppNavigationBar,
  goBackOrOpenDrawer,
  NavbarLayoutWrapper,
  Page,
  useBackIcon,
} from '@/ui/page';
import {type DashboardPage, type Params} from './pages';

interface DashboardPageScreenProps {
  page: DashboardPage;
  params?: Params;
}

/** A page of the web dashboard under the app's own bar. Back leads through the page before out of it. */
export function DashboardPageScreen({page, params = {}}: DashboardPageScreenProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const hasBottomTabs = useHasBottomTabs();
  const BackIcon = useBackIcon();
  const webview = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const {title, bar} = (!hasBottomTabs && page.withDrawer) || page;
  const goBackInPage = () => webview.current?.goBack();

  const onRouteChange = ({canGoBack: hasHistory}: {canGoBack: boolean}) => {
    setCanGoBack(hasHistory);
    if (page.holdsDrawer) navigation.setOptions({swipeEnabled: !hasHistory});
  };

  return (
    <Page>
      {bar === 'app' ? (
        <AppNavigationBar title={title} onBackPress={canGoBack ? goBackInPage : undefined} />
      ) : (
        <NavbarLayoutWrapper
          title={title}
          BackIcon={BackIcon}
          onBackPress={canGoBack ? goBackInPage : () => goBackOrOpenDrawer(navigation)}
        />
      )}
      <Page.Body>
        <SellerDashboardWebView
          section={page.section}
          subsection={page.subsection}
          url={page.address?.(params)}
          routeParams={page.routeParams?.(params)}
          injectedJavaScript={page.script?.(params)}
          webviewRef={webview}
          onRouteChange={onRouteChange}
          failedActionText="Go back"
          onFailedAction={() => goBackOrOpenDrawer(navigation)}
        />
      </Page.Body>
    </Page>
  );
}
