import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {isDrawn, type IssueFormField, type IssueValues, useIssueForm} from '@/kits/issueForm';
import {type IssueTypeEntry} from '@/routes/support';
import {useAction} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {BackdropLoader} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {createIncident, preparePayload} from './incident';
import {sendDocument} from './sendDocument';
import {SubmissionResult} from './SubmissionResult';
import {draftTracker, targets} from './targets';
import {TicketField} from './TicketField';

interface TicketFormProps {
  fields: IssueFormField[];
  firstValues: IssueValues;
  subIssueId: IssueTypeEntry['id'];
  onClose: () => void;
}

/** What support wants to know, until it is on its way. */
export function TicketForm({fields, firstValues, subIssueId, onClose}: TicketFormProps) {
  const form = useIssueForm(fields, {firstValues, upload: sendDocument});
  const [result, setResult] = useState<Awaited<ReturnType<typeof createIncident>>>();
  const [showsResult, setShowsResult] = useState(false);

  const sending = useAction(async () => {
    draftTracker.target(targets.SUBMIT).click();
    setShowsResult(false);
    setResult(await createIncident(preparePayload(form.values, fields, subIssueId)));
    setShowsResult(true);
  });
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
