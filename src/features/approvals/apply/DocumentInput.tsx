import {createContext, useContext, useState} from 'react';
import {ATTACHMENT_UPLOAD_STATUS as STATUS} from '@/kits/attachments';
import {type FieldInputProps} from '@/kits/serverForm';
import {AttachmentRow, FilePicker} from '@/ui/files';
import {Text, TextType} from '@/ui/text';
import {targets, tracker} from './targets';
import {type Documents} from './useDocuments';

/** The documents of the application that a question is part of. */
export const DocumentsContext = createContext<Documents | null>(null);

const looks = {
  [STATUS.UPLOADING]: {type: AttachmentRow.TYPE.DEFAULT, loading: true},
  [STATUS.SUCCESS]: {type: AttachmentRow.TYPE.SUCCESS, action: 'Remove'},
  [STATUS.FAILED]: {type: AttachmentRow.TYPE.ERROR, action: 'Retry'},
};

/** Takes the document that a question asks for. */
export function DocumentInput({field, disabled}: FieldInputProps) {
  const documents = useContext(DocumentsContext)!;
  const [problem, setProblem] = useState('');
  const upload = documents.uploadOf(field);
  if (field.action !== 'DOC_UPLOAD') return <Text>Unknown field types</Text>;
  return (
    <>
      <FilePicker
        title={field.text ?? ''}
        selectionType="SINGLE"
        disabled={disabled}
        onUploadPress={() => tracker.target(targets.UPLOAD).click()}
        onFilesSelected={([file]) => {
          setProblem('');
          documents.add(field, file);
        }}
        onError={problems => setProblem(problems.join('. '))}
      />
      {upload ? (
        <AttachmentRow
          {...looks[upload.status]}
          fileName={upload.file.name}
          size={upload.file.size}
          onActionPress={() =>
            upload.status === STATUS.FAILED
              ? documents.retry(field, upload)
              : documents.remove(field)
          }
        />
      ) : null}
      {problem ? <Text type={TextType.ERROR}>{problem}</Text> : null}
    </>
  );
}
