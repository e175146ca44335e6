import {useForm} from '@/ui/forms';
import {type IssueFormField, type IssueValue, type IssueValues, problemOf} from './issueFields';

/**
 * The values of a ticket or claim, and what is wrong with them. Every change checks all fields.
 *
 *     const form = useIssueForm(fields, {subject: 'Late pickup'});
 *     const submit = () => form.isValid() && send(form.values);
 */
export function useIssueForm(fields: IssueFormField[], firstValues: IssueValues = {}) {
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
  return {
    values: formData,
    errorOf: ({name}: IssueFormField) => formError[name] ?? undefined,
    hasErrors: Object.values(formError).some(Boolean),
    change(name: string, value?: IssueValue) {
      setFieldValue(name, value);
      isValid();
    },
    /** Says something about a field that its rules don't know, until all are checked again. */
    setError: setFieldError,
    isValid,
  };
}

export type IssueForm = ReturnType<typeof useIssueForm>;
