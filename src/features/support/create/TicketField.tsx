import {StyleSheet, View} from 'react-native';
import {pickFile, UploadRow} from '@/kits/attachments';
import {type IssueForm, type IssueFormField, IssueInput, takesFiles} from '@/kits/issueForm';
import {fixAttachmentName} from '@/runtime/files';
import {Button} from '@/ui/buttons';
import {extractTextFromHTML} from '@/ui/html';
import {FieldError} from '@/ui/inputs';
import {SecondTap} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {draftTracker, targets} from './targets';

const Hint = ({html}: {html?: string | null}) =>
  html ? (
    <Text type={TextType.CAPTION} style={styles.hint}>
      {extractTextFromHTML(html)}
    </Text>
  ) : null;

interface TicketFieldProps {
  field: IssueFormField;
  form: IssueForm;
}

/** What a ticket takes along, file by file. */
function DocUploader({field, form}: TicketFieldProps) {
  const {displayName, description, components} = field;
  const error = form.errorOf(field);
  const add = async () => {
    draftTracker.target(targets.UPLOAD_FILE_CLICK).plain();
    const picked = await pickFile(components?.acceptedMimeTypes ?? undefined);
    if (!picked) return;
    const file = {...picked, name: picked.name.replace(' ', '_')};
    fixAttachmentName(file);
    await form.addFile(field, file);
  };
  return (
    <View>
      <Hint html={description} />
      <Button
        variant="outline"
        accessibilityLabel={`Upload ${displayName}`}
        onPress={() => void add()}
        style={styles.upload}>
        Upload
      </Button>
      {form.filesOf(field).map(upload => (
        <UploadRow
          key={upload.id}
          upload={upload}
          onRetry={id => void form.retryFile(id)}
          onRemove={form.removeFile}
        />
      ))}
      {error ? <FieldError type="error" msg={error} style={styles.error} /> : null}
      <SecondTap of={form.filesOf(field).length} />
    </View>
  );
}

/** One field of the form that raises a ticket. */
export function TicketField(props: TicketFieldProps) {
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
  upload: {alignSelf: 'flex-start', marginTop: 8},
  error: {marginTop: 8},
});
