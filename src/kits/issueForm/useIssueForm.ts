import isEqual from 'fast-deep-equal';
import {ATTACHMENT_UPLOAD_STATUS, interrupted, useUploads} from '@/kits/attachments';
import {dropPicked} from '@/platform/pickedFiles';
import {type Attachment, type UploadResult} from '@/runtime/files';
import {useForm} from '@/ui/forms';
import {useKept} from '@/ui/page';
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
  /** What is written is kept under it until it was sent. */
  name: string;
  firstValues?: IssueValues;
  /** Sends a file as soon as it is added. */
  upload: (file: Attachment) => Promise<UploadResult<{url: string}>>;
}

/** As they are kept; an empty field says as much as a missing one. */
const filledIn = (values: Partial<IssueValues>) =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => {
      if (!value?.length) return [];
      return [[name, typeof value === 'string' ? value : interrupted(value)]];
    }),
  );

/**
 * The values and files of a ticket or claim, and what is wrong with them. Every change checks all fields.
 *
 *     const form = useIssueForm(fields, {name: 'ticket/ORD-1', firstValues, upload});
 *     const submit = () => form.isValid() && send(form.values);
 */
export function useIssueForm(
  fields: IssueFormField[],
  {name: formName, firstValues = {}, upload}: IssueFormOptions,
) {
  const kept = useKept<IssueValues>(formName);
  const validations = Object.fromEntries(
    fields.map(field => [
      field.name,
      (values: Partial<IssueValues>) => problemOf(field, values[field.name]),
    ]),
  );
  const [{formData, formError, isValidForm}, {setFieldValue, setFieldError, resetFormError}] =
    useForm<IssueValues>({validations}, kept ?? firstValues);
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
  const [files, {add, retry, remove}] = useUploads(upload, {
    name: formName,
    first: fields.filter(takesFiles).flatMap(({name}) => filesIn(kept ?? {}, name)),
    onChange: showFiles,
  });
  const isTouched = !isEqual(filledIn(formData), filledIn(firstValues));
  return {
    values: formData,
    /** For `useUnsaved`. */
    unsaved: {name: formName, work: isTouched ? filledIn(formData) : undefined},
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
      dropPicked(file.uri);
      setFieldError(field.name, problem);
      return {problem};
    },
    retryFile: retry,
    removeFile: (id: number) => remove(id),
  };
}

export type IssueForm = ReturnType<typeof useIssueForm>;
