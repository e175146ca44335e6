import {SafeAreaProvider} from 'react-native-safe-area-context';
import {GestureRoot} from '@/platform/gestureRoot';
import {AppBootUp} from '@/runtime/boot';
import {InAppNotification} from '@/shell/messages';
import {Questionnaires} from '@/shell/questionnaire';
import {loginTheme, ThemeProvider} from '@/ui/theme';
import {AppWrapper} from './AppWrapper';
import {NavigationRoot} from './NavigationRoot';
import {SellerApp} from './SellerApp';

export function App() {
  return (
    <AppBootUp>
      <SafeAreaProvider>
        <GestureRoot>
          <NavigationRoot>
            <ThemeProvider theme={loginTheme}>
              <InAppNotification>
                <AppWrapper>
                  <Questionnaires>
                    <SellerApp />
                  </Questionnaires>
                </AppWrapper>
              </InAppNotification>
            </ThemeProvider>
          </NavigationRoot>
        </GestureRoot>
      </SafeAreaProvider>
    </AppBootUp>
  );
}
