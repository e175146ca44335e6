/*
 * Shows the help pages of the web dashboard inside the app. The bar above them offers a way back
 * when the app has bottom tabs, and the drawer otherwise.
 */
import {useNavigation} from '@react-navigation/native';
import {envConfig} from '@/runtime/config';
import {useHasBottomTabs} from '@/runtime/remote';
import {SellerDashboardWebView} from '@/shell/webview';
import {NavbarLayoutWrapper, Page} from '@/ui/page';

/**
 * The part after # is a route within the page; a browser does not send it to the server.
 */
const address = `${envConfig.DASHBOARD_ORIGIN}/index.html#dashboard/assistance/node/landing`;

/** The marketplace's help, as the web dashboard shows it. It also leads to the tickets. */
export default function HelpCenterScreen() {
  const navigation = useNavigation();
  const hasBottomTabs = useHasBottomTabs();
  return (
    <Page>
      {hasBottomTabs ? (
        <NavbarLayoutWrapper title="Help and My Tickets" onBackPress={() => navigation.goBack()} />
      ) : (
        <NavbarLayoutWrapper title="Help Center" handleDrawerBehaviour />
      )}
      <Page.Body>
        <SellerDashboardWebView section="SUPPORT" url={address} />
      </Page.Body>
    </Page>
  );
}
