import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {type IssueForm, type IssueFormField, IssueInput, takesFiles} from '@/kits/issueForm';
import {Button} from '@/ui/buttons';
import {AttachmentRow} from '@/ui/files';
import {extractTextFromHTML} from '@/ui/html';
import {FieldError} from '@/ui/inputs';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {filesIn} from './incident';
import {type Documents} from './useDocuments';

const Hint = ({html}: {html?: string | null}) =>
  html ? (
    <Text type={TextType.CAPTION} style={styles.hint}>
      {extractTextFromHTML(html)}
    </Text>
  ) : null;

interface DraftFieldProps {
  field: IssueFormField;
  form: IssueForm;
  documents: Documents;
}

/** What a ticket takes along, file by file. */
function DocUploader({field, form, documents}: DraftFieldProps) {
  const {name, displayName, description} = field;
  const error = form.errorOf(field);
  return (
    <View>
      <Hint html={description} />
      <Row justify="flex-start" spacing={12}>
        <Button
          variant="outline"
          accessibilityLabel={`Upload ${displayName}`}
          onPress={() => void documents.add(field)}>
          Upload
        </Button>
        {documents.isUploading(name) && <ActivityIndicator accessibilityLabel="Uploading" />}
      </Row>
      {filesIn(form.values, name).map(file => (
        <AttachmentRow
          key={file.fileUploadUrl}
          type={AttachmentRow.TYPE.SUCCESS}
          fileName={file.fileName}
          maxFileNameWidth={0}
          action="Remove"
          onActionPress={() => documents.remove(name, file)}
        />
      ))}
      {error ? <FieldError type="error" msg={error} style={styles.error} /> : null}
    </View>
  );
}

/** One field of the form that raises a ticket. */
export function DraftField(props: DraftFieldProps) {
  const {field, form} = props;
  const {displayName, promptText, description, required, type} = field;
  return (
    <View style={styles.field}>
      <Text>
        {displayName} {required && <Text color={OvColors.red}>*</Text>}
      </Text>
      {promptText !== displayName && <Hint html={promptText} />}
      {takesFiles(field) ? <DocUploader {...props} /> : <IssueInput form={form} field={field} />}
      {type === 'SINGLE_SELECT_DROP_DOWN' && description ? (
        <Text type={TextType.CAPTION}>{description}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {gap: 8, marginVertical: 2, padding: 12, backgroundColor: OvColors.White},
  hint: {color: OvColors.Gray5, fontStyle: 'italic'},
  error: {marginTop: 8},
});
