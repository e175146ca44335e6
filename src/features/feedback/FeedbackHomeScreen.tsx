import {StyleSheet} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {FormKit} from '@/ui/forms';
import {Row} from '@/ui/layout';
import {Dialog} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {Text} from '@/ui/text';
import {SendButton} from './SendButton';
import {tracker} from './targets';
import {useFeedbackForm} from './useFeedbackForm';
import {useResetToDashboardBackHandler} from './useResetToDashboardBackHandler';
import {YesNoSwitch} from './YesNoSwitch';

/** Whether the app is of use to the seller, and what would make it more so. */
function Feedback() {
  const [{appUseful, message, isSending, isThanked}, actions] = useFeedbackForm();
  const [, {goToDashboard}] = useAppNavigator();
  useResetToDashboardBackHandler();

  const leave = () => {
    actions.endThanks();
    goToDashboard();
  };

  return (
    <TitledPage
      title="Send feedback"
      exit="menu"
      actions={<SendButton loading={isSending} onPress={actions.saveFeedback} />}
      request={{loading: isSending}}>
      <Page.Scroll contentContainerStyle={styles.form}>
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
      </Page.Scroll>
      <Dialog visible={isThanked} onDismiss={actions.endThanks} style={styles.dialog}>
        <Dialog.Title>Send feedback</Dialog.Title>
        <Text style={styles.thanks}>Thank You for your feedback!</Text>
        <Dialog.Buttons buttons={[{title: 'Ok', onPress: leave}]} />
      </Dialog>
    </TitledPage>
  );
}

export default withScreenTracking(Feedback, tracker);

const styles = StyleSheet.create({
  form: {padding: 16},
  question: {flex: 1},
  dialog: {width: 300},
  thanks: {marginTop: 8},
});
