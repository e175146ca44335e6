import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {isDrawn, type IssueFormField, type IssueValues, useIssueForm} from '@/kits/issueForm';
import {type IssueTypeEntry} from '@/routes/support';
import {useAction} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {BackdropLoader, confirm, snackbar} from '@/ui/overlays';
import {useUnsaved} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {createIncident, preparePayload} from './incident';
import {sendDocument} from './sendDocument';
import {SubmissionResult, successText} from './SubmissionResult';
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
  onClose: () => void;
}

/** What support wants to know, until it is on its way. */
export function TicketForm({fields, firstValues, subIssueId, onClose}: TicketFormProps) {
  const form = useIssueForm(fields, {
    name: `ticket/${subIssueId}`,
    firstValues,
    upload: sendDocument,
  });
  const [result, setResult] = useState<Awaited<ReturnType<typeof createIncident>>>();
  const [showsResult, setShowsResult] = useState(false);

  const sending = useAction(async () => {
    draftTracker.target(targets.SUBMIT).click();
    setShowsResult(false);
    const outcome = await createIncident(preparePayload(form.values, fields, subIssueId));
    setResult(outcome);
    setShowsResult(true);
    if (outcome.error || end()) return;
    snackbar.show({text: successText(outcome.data), variant: 'positive'});
  });
  const {end} = useUnsaved({...form.unsaved, isSending: sending.busy, ask: mayDiscard});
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
        onDone={onClose}
        onCancel={() => setShowsResult(false)}
        onRetry={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({foot: {gap: 12, padding: 12}});
