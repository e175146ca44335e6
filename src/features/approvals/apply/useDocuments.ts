import {ATTACHMENT_UPLOAD_STATUS as STATUS, type Upload, useUploads} from '@/kits/attachments';
import {type SchemaField, type ServerForm} from '@/kits/serverForm';
import {type PickedDocument} from '@/platform/documentPicker';
import {type AttributeValue, type FieldProblem, validateField} from '@/ui/forms';
import {type QuestionDocument, uploadDocument} from './requests';
import {targets, tracker} from './targets';

type DocumentUpload = Upload<AttributeValue, QuestionDocument>;

/** The documents of an application, one for each question; each answers it once it has arrived. */
export function useDocuments(form: ServerForm) {
  const [uploads, {add, retry, remove}] = useUploads(uploadDocument);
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
    uploadOf,
    /** What keeps a question's document from being sent, also where the server holds an earlier one. */
    problemsOf(question: SchemaField): FieldProblem[] | undefined {
      const status = uploadOf(question)?.status;
      if (status === STATUS.UPLOADING) return [{message: 'Document is still uploading'}];
      return status === STATUS.FAILED ? validateField({status: 'failure'}, question) : undefined;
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
