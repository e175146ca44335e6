import {StyleSheet, View} from 'react-native';
import {isDrawn, type IssueFormField, type IssueValues, useIssueForm} from '@/kits/issueForm';
import {type IssueTypeEntry} from '@/routes/support';
import {useAction, useRequest} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {BackdropLoader} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {DraftField} from './DraftField';
import {createIncident, preparePayload} from './incident';
import {SubmissionResult} from './SubmissionResult';
import {draftTracker, targets} from './targets';
import {useDocuments} from './useDocuments';

interface DraftFormProps {
  fields: IssueFormField[];
  initialValues: IssueValues;
  subIssueId: IssueTypeEntry['id'];
  onClose: () => void;
}

/** What support wants to know, until it is on its way. */
export function DraftForm({fields, initialValues, subIssueId, onClose}: DraftFormProps) {
  const form = useIssueForm(fields, initialValues);
  const documents = useDocuments(form);
  const [incident, {submit: create, setState}] = useRequest(createIncident);

  const submit = useAction(async () => {
    if (!form.isValid()) return;
    draftTracker.target(targets.SUBMIT).click();
    await create(preparePayload(form.values, fields, subIssueId));
  });
  const hasEnded = !incident.loading && !!(incident.data || incident.error);
  return (
    <>
      {fields.filter(isDrawn).map(field => (
        <DraftField key={field.name} field={field} form={form} documents={documents} />
      ))}
      <View style={styles.foot}>
        {form.hasErrors && (
          <Text type={TextType.ERROR} role="alert">
            There is an error in one or more fields you entered. Please try again after correcting
          </Text>
        )}
        <Button disabled={documents.isUploading()} onPress={submit.run}>
          SUBMIT
        </Button>
      </View>
      <BackdropLoader visible={incident.loading} />
      <SubmissionResult
        isOpen={hasEnded}
        error={incident.error}
        incidentId={incident.data?.referenceNumber}
        onDone={onClose}
        onCancel={() => setState({data: null})}
        onRetry={submit.run}
      />
    </>
  );
}

const styles = StyleSheet.create({foot: {gap: 12, padding: 12}});
