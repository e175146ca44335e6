import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {isDrawn, type IssueFormField, type IssueValues, useIssueForm} from '@/kits/issueForm';
import {type SupportScreens} from '@/routes';
import {type IssueTypeEntry} from '@/routes/support';
import {useAction, useLoadOnce} from '@/runtime/net';
import {useAreaStack} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {BackdropLoader, confirm} from '@/ui/overlays';
import {useKept, useUnsaved} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {createIncident, getTicketIds, preparePayload} from './incident';
import {sendDocument} from './sendDocument';
import {SubmissionResult} from './SubmissionResult';
import {draftTracker, targets} from './targets';
import {TicketField} from './TicketField';

const mayDiscard = () =>
  confirm({
    title: 'Discard this Ticket?',
    message: 'Your entered details will not be saved in the system. Do you want to Discard?',
    cancel: 'CANCEL',
    confirm: 'DISCARD',
  });

interface TicketFormProps {
  fields: IssueFormField[];
  firstValues: IssueValues;
  subIssueId: IssueTypeEntry['id'];
}

/** What support wants to know, until it is on its way. */
export function TicketForm({fields, firstValues, subIssueId}: TicketFormProps) {
  const stack = useAreaStack<SupportScreens>();
  const name = `ticket/${subIssueId}`;
  // It may have been sent before.
  const kept = useKept(name);
  const form = useIssueForm(fields, {
    name,
    firstValues,
    upload: sendDocument,
  });
  const [result, setResult] = useState<Awaited<ReturnType<typeof createIncident>>>();
  const [showsResult, setShowsResult] = useState(false);

  // Read while the seller writes: the ticket then goes out at once.
  const earlier = useLoadOnce(getTicketIds, subIssueId);
  const {send} = useUnsaved({...form.unsaved, ask: mayDiscard});
  const sending = useAction(async () => {
    draftTracker.target(targets.SUBMIT).click();
    setShowsResult(false);
    const ticket = preparePayload(form.values, fields, subIssueId);
    const known = result ? null : earlier.data;
    const isRetry = !!(result?.error ?? kept);
    setResult(await send(() => createIncident(ticket, {known, isRetry})));
    setShowsResult(true);
  });
  const leave = () => {
    draftTracker.target(targets.CLOSE).click();
    stack.popTo('SupportHome');
  };
  const submit = () => form.isValid() && void sending.run();
  return (
    <>
      {fields.filter(isDrawn).map(field => (
        <TicketField key={field.name} field={field} form={form} />
      ))}
      <View style={styles.foot}>
        {form.hasErrors && (
          <Text type={TextType.ERROR} role="alert">
            There is an error in one or more fields you entered. Please try again after correcting
          </Text>
        )}
        <Button disabled={form.isUploading} onPress={submit}>
          SUBMIT
        </Button>
      </View>
      <BackdropLoader visible={sending.busy} />
      <SubmissionResult
        isOpen={showsResult}
        result={result}
        onDone={leave}
        onCancel={() => setShowsResult(false)}
        onRetry={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({foot: {gap: 12, padding: 12}});
