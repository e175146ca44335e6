import {ATTACHMENT_UPLOAD_STATUS as STATUS, type Upload, useUploads} from '@/kits/attachments';
import {type SchemaField, type ServerForm} from '@/kits/serverForm';
import {type PickedDocument} from '@/platform/documentPicker';
import {type AttributeValue, type FieldProblem} from '@/ui/forms';
import {type QuestionDocument, uploadDocument} from './requests';
import {targets, tracker} from './targets';

export type DocumentUpload = Upload<AttributeValue, QuestionDocument>;

/** Why a document that the seller added can't go with the application yet. */
const reasons: Partial<Record<STATUS, string>> = {
  [STATUS.UPLOADING]: 'Document is still uploading',
  [STATUS.FAILED]: 'Something went wrong while uploading attachment',
};

/** The documents of an application, one for each question; each answers it once it has arrived. */
export function useDocuments(name: string, form: ServerForm, first?: readonly DocumentUpload[]) {
  const [uploads, {add, retry, remove}] = useUploads(uploadDocument, {name, first});
  const uploadOf = ({key}: SchemaField) => uploads.find(({file}) => file.question.key === key);

  const answerWith = async (question: SchemaField, upload: Promise<DocumentUpload | undefined>) => {
    form.answer(question, null);
    const ended = await upload;
    if (!ended) return;
    tracker.target(ended.response ? targets.UPLOAD_SUCCESS : targets.UPLOAD_FAIL).plain();
    if (ended.response) form.answer(question, [ended.response]);
  };
  const drop = (question: SchemaField) => {
    const upload = uploadOf(question);
    if (upload) remove(upload.id);
  };

  return {
    uploads,
    uploadOf,
    /** Also of questions that need none, or for which the server holds an earlier one. */
    problemsOf(question: SchemaField): FieldProblem[] | undefined {
      const upload = uploadOf(question);
      const message = upload && reasons[upload.status];
      return message ? [{message}] : undefined;
    },
    /** Another document for the same question takes the place of the first, wherever that is. */
    add(question: SchemaField, file: PickedDocument) {
      drop(question);
      void answerWith(question, add({...file, question}));
    },
    retry: (question: SchemaField, {id}: DocumentUpload) => void answerWith(question, retry(id)),
    remove(question: SchemaField) {
      drop(question);
      form.answer(question, null);
    },
  };
}

export type Documents = ReturnType<typeof useDocuments>;
