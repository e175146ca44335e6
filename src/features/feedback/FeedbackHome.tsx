import {DrawerActions} from '@react-navigation/native';
import {ScrollView, StyleSheet} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {useHasBottomTabs} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {FormKit} from '@/ui/forms';
import {HamburgerIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Dialog} from '@/ui/overlays';
import {CustomBackButton, NavbarLayoutWrapper, Page} from '@/ui/page';
import {Text} from '@/ui/text';
import {SendButton} from './SendButton';
import {tracker} from './targets';
import {useFeedbackForm} from './useFeedbackForm';
import {useResetToDashboardBackHandler} from './useResetToDashboardBackHandler';
import {YesNoSwitch} from './YesNoSwitch';

/** Whether the app is of use to the seller, and what would make it more so. */
function Feedback() {
  const [{appUseful, message, isSending, isThanked}, actions] = useFeedbackForm();
  const hasBottomTabs = useHasBottomTabs();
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
        Actions={[{Component: <SendButton loading={isSending} onPress={actions.saveFeedback} />}]}
      />
      <Page.Body loading={isSending}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <Row justify="space-between">
            <Text style={styles.question}>Do you find this app useful?</Text>
            <Text fontWeight="bold">{appUseful ? 'Yes' : 'No'}</Text>
            <YesNoSwitch
              question="Do you find this app useful?"
              value={appUseful}
              onValueChange={actions.setAppUseful}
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

export const FeedbackHome = withScreenTracking(Feedback, tracker);

const styles = StyleSheet.create({
  form: {padding: 16},
  question: {flex: 1},
  dialog: {width: 300},
  thanks: {marginTop: 8},
});
