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
  return {
    values: formData,
    errorOf: ({name}: IssueFormField) => formError[name] ?? undefined,
    hasErrors: Object.values(formError).some(Boolean),
    change(name: string, value?: IssueValue) {
      setFieldValue(name, value);
      resetFormError();
      isValidForm();
    },
    /** Says something about a field that its rules don't know, until the next change. */
    setError: setFieldError,
    isValid: isValidForm,
  };
}

export type IssueForm = ReturnType<typeof useIssueForm>;
