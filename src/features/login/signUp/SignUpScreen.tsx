import {useEffect} from 'react';
import {errorReportingTrackSignupEvent} from '@/runtime/analytics';
import {envConfig} from '@/runtime/config';
import {getDeviceDetails} from '@/runtime/stores';
import {useAppNavigator} from '@/shell/navigation';
import {SellerDashboardLoggedOutWebView} from '@/shell/webview';
import {Page} from '@/ui/page';
import {reportPageEvent} from './reportPageEvent';

const registrationPage = () =>
  `${envConfig.DASHBOARD_ORIGIN}/index.html#signUp/accountCreation/new` +
  `?utm_source=stallwickapp&utm_medium=${getDeviceDetails().osType}`;

/** The web dashboard registers new sellers. */
export default function SignUpScreen() {
  const [, {goToLogin}] = useAppNavigator();
  useEffect(() => void errorReportingTrackSignupEvent(), []);
  return (
    <Page>
      <Page.Body>
        <SellerDashboardLoggedOutWebView
          address={registrationPage()}
          onMessage={reportPageEvent}
          failedActionText="Go back to Login"
          onFailedAction={() =>
            goToLogin({screen: 'LoginHome', params: {tab: 'enter_account_name'}})
          }
        />
      </Page.Body>
    </Page>
  );
}
