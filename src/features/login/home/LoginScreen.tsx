import {type LoginScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {__DEV__} from '@/runtime/config';
import {ShowDebugBtn} from '@/shell/debug';
// Alone: the login starts the app, and needs none of the other tabs.
import {Tab, Tabs} from '@/ui/tabs/Tabs';
import {EnterAccountName} from '../accountName/EnterAccountName';
import {ForgotPassword} from '../forgotPassword/ForgotPassword';
import {EnterOTP} from '../oneTimePassword/EnterOTP';
import {EnterPassword} from '../password/EnterPassword';
import {PasswordNotSet} from '../passwordNotSet/PasswordNotSet';
import {LoginPage} from '../shared/LoginPage';
import {Header} from './Header';
import {LoginContext} from './LoginContext';
import {tracker} from './targets';
import {useLoginSteps} from './useLoginSteps';

function Login({route}: ScreenProps<LoginScreens['LoginHome']>) {
  const [{step, canGoBack, context}, {goBack}] = useLoginSteps(route.params?.tab);

  return (
    <LoginPage>
      <Header canGoBack={canGoBack} onBack={goBack} />
      <LoginContext value={context}>
        <Tabs activeTab={step}>
          <Tab id="enter_account_name">
            <EnterAccountName />
          </Tab>
          <Tab id="enter_password">
            <EnterPassword />
          </Tab>
          <Tab id="forgot_password">
            <ForgotPassword />
          </Tab>
          <Tab id="password_not_set">
            <PasswordNotSet />
          </Tab>
          <Tab id="enter_otp">
            <EnterOTP />
          </Tab>
        </Tabs>
      </LoginContext>
      {__DEV__ && <ShowDebugBtn />}
    </LoginPage>
  );
}

export default withScreenTracking(Login, tracker);
