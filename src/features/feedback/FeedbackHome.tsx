import {DrawerActions} from '@react-navigation/native';
import {ScrollView, StyleSheet, Switch} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {navigationRef} from '@/runtime/links';
import {useNavigationState} from '@/runtime/remote';
import {resetNavigation, useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {FormKit} from '@/ui/forms';
import {createIcon, HamburgerIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Dialog} from '@/ui/overlays';
import {CustomBackButton, NavbarLayoutWrapper, Page, useBackHandler} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import page from './targets';
import {useData} from './useData';

/** The kit's own is grey above bottom tabs, and would vanish on the button. */
const WhiteCheck = createIcon('WhiteCheck', {
  path: 'M9 16.17L4.83 12l-1.42 1.41L9 19 21 7l-1.41-1.41z',
  fill: ({theme}) => theme.core.white,
});

/** A browser's switch asks for the colour of the chosen state by a name of its own. */
const thumbColours = (isOn: boolean) => ({
  thumbColor: isOn ? OvColors.Blue : OvColors.White,
  activeThumbColor: OvColors.Blue,
});

function useResetToDashboardBackHandler() {
  useBackHandler(() => {
    // Only the drawer keeps a history.
    const history = navigationRef.getRootState()?.history ?? [];
    if (history.length > 1) return false;
    resetNavigation({route: 'Homepage'});
  });
}

/** Whether the app is of use to the seller, and what would make it more so. */
function Feedback() {
  const [{appUseful, message, isSending, isThanked}, actions] = useData();
  const {isEnabled: hasBottomTabs} = useNavigationState();
  const [{navigation}, {goToDashboard}] = useAppNavigator();
  useResetToDashboardBackHandler();

  const leave = () => {
    actions.endThanks();
    goToDashboard();
  };

  return (
    <Page>
      <NavbarLayoutWrapper
        title="Send feedback"
        BackIcon={hasBottomTabs ? CustomBackButton : HamburgerIcon}
        onBackPress={() =>
          hasBottomTabs ? navigation.goBack() : navigation.dispatch(DrawerActions.openDrawer())
        }
        Actions={[
          {
            Component: (
              <Button
                LeftIcon={<WhiteCheck />}
                loading={isSending}
                style={hasBottomTabs && styles.sendAboveTabs}
                onPress={actions.saveFeedback}>
                Send
              </Button>
            ),
          },
        ]}
      />
      <Page.Body loading={isSending}>
        <ScrollView contentContainerStyle={styles.form}>
          <Row justify="space-between">
            <Text style={styles.question}>Do you find this app useful?</Text>
            <Text fontWeight="bold">{appUseful ? 'Yes' : 'No'}</Text>
            <Switch
              aria-label="Do you find this app useful?"
              value={appUseful}
              onValueChange={actions.setAppUseful}
              trackColor={{false: OvColors.Gray2, true: OvColors.BlueLight}}
              {...thumbColours(appUseful)}
              style={styles.switch}
            />
          </Row>
          <FormKit.Field
            label="How could we make this app more useful"
            error={!message && !appUseful ? 'Please share your valuable feedback' : undefined}>
            <FormKit.Input
              placeholder="Suggestions..."
              height={100}
              multiline
              numberOfLines={10}
              charLimit={300}
              value={message}
              onChangeText={actions.setMessage}
            />
          </FormKit.Field>
        </ScrollView>
      </Page.Body>
      <Dialog visible={isThanked} onDismiss={actions.endThanks} style={styles.dialog}>
        <Dialog.Title>Send feedback</Dialog.Title>
        <Text style={styles.thanks}>Thank You for your feedback!</Text>
        <Dialog.Buttons buttons={[{title: 'Ok', onPress: leave}]} />
      </Dialog>
    </Page>
  );
}

export const FeedbackHome = withScreenTracking(Feedback, page);

const styles = StyleSheet.create({
  sendAboveTabs: {borderRadius: 8},
  form: {padding: 16},
  question: {flex: 1},
  switch: {transform: [{scale: 0.8}]},
  dialog: {width: 300},
  thanks: {marginTop: 8},
});
