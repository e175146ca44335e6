/*
 * Lets the seller pick one file for a question and shows how its upload fares. The uploads live in
 * the Documents object from the context, looked up by field, so adding, retrying and removing go
 * through it; only the picker's own complaint is kept here.
 */
import {createContext, useContext, useState} from 'react';
import {UploadRow} from '@/kits/attachments';
import {type FieldInputProps} from '@/kits/serverForm';
import {serverWords} from '@/runtime/net';
import {FilePicker} from '@/ui/files';
import {Text, TextType} from '@/ui/text';
import {targets, tracker} from './targets';
import {type Documents} from './useDocuments';

/** The documents of the application that a question is part of. */
export const DocumentsContext = createContext<Documents | null>(null);

/** Takes the document that a question asks for. */
export function DocumentInput({field, disabled}: FieldInputProps) {
  // The context defaults to null, so this input must be rendered under a DocumentsContext
  // provider; without one, the uploadOf call below throws.
  const documents = useContext(DocumentsContext)!;
  const [problem, setProblem] = useState('');
  const upload = documents.uploadOf(field);
  // The picker's problem comes before the upload's error, so at most one message shows.
  const words = problem || serverWords(upload?.error, '');
  if (field.action !== 'DOC_UPLOAD') return <Text>Unknown field types</Text>;
  return (
    <>
      <FilePicker
        title={field.text ?? ''}
        selectionType="SINGLE"
        disabled={disabled}
        onUploadPress={() => tracker.target(targets.UPLOAD).click()}
        onFilesSelected={([file]) => {
          // Cleared first, or an old complaint would go on covering any error of the new upload.
          setProblem('');
          documents.add(field, file);
        }}
        onError={problems => setProblem(problems.join('. '))}
      />
      {upload && (
        <UploadRow
          upload={upload}
          onRetry={() => documents.retry(field, upload)}
          onRemove={() => documents.remove(field)}
        />
      )}
      {words ? <Text type={TextType.ERROR}>{words}</Text> : null}
    </>
  );
}
