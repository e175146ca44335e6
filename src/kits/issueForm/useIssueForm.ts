import {ATTACHMENT_UPLOAD_STATUS, useUploads} from '@/kits/attachments';
import {type Attachment, type UploadResult} from '@/runtime/files';
import {useForm} from '@/ui/forms';
import {checkFile} from './checkFile';
import {
  filesIn,
  type IssueFile,
  type IssueFormField,
  type IssueValue,
  type IssueValues,
  problemOf,
  takesFiles,
} from './issueFields';

interface IssueFormOptions {
  firstValues?: IssueValues;
  /** Sends a file as soon as it is added. */
  upload: (file: Attachment) => Promise<UploadResult<{url: string}>>;
}

/**
 * The values and files of a ticket or claim, and what is wrong with them. Every change checks all fields.
 *
 *     const form = useIssueForm(fields, {firstValues: {subject: 'Late pickup'}, upload});
 *     const submit = () => form.isValid() && send(form.values);
 */
export function useIssueForm(
  fields: IssueFormField[],
  {firstValues = {}, upload}: IssueFormOptions,
) {
  const validations = Object.fromEntries(
    fields.map(field => [
      field.name,
      (values: Partial<IssueValues>) => problemOf(field, values[field.name]),
    ]),
  );
  const [{formData, formError, isValidForm}, {setFieldValue, setFieldError, resetFormError}] =
    useForm<IssueValues>({validations}, firstValues);
  const isValid = () => {
    resetFormError();
    return isValidForm();
  };
  const showFiles = (files: readonly IssueFile[]) => {
    fields.filter(takesFiles).forEach(({name}) =>
      setFieldValue(
        name,
        files.filter(({file}) => file.field === name),
      ),
    );
    isValid();
  };
  const [files, {add, retry, remove}] = useUploads(upload, showFiles);
  return {
    values: formData,
    errorOf: ({name}: IssueFormField) => formError[name] ?? undefined,
    hasErrors: Object.values(formError).some(Boolean),
    change(name: string, value?: IssueValue) {
      setFieldValue(name, value);
      isValid();
    },
    isValid,
    filesOf: ({name}: IssueFormField) => filesIn(formData, name),
    isUploading: files.some(({status}) => status === ATTACHMENT_UPLOAD_STATUS.UPLOADING),
    /** Resolves with how its upload ended, or with why the field does not take it, which it then says. */
    async addFile(field: IssueFormField, file: Attachment) {
      const problem = await checkFile(field, file);
      if (!problem) return add({...file, field: field.name});
      setFieldError(field.name, problem);
      return {problem};
    },
    retryFile: retry,
    removeFile: (id: number) => remove(id),
  };
}

export type IssueForm = ReturnType<typeof useIssueForm>;
