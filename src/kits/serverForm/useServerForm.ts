import {type AttributeValue, type FieldProblem, useForm, validateField} from '@/ui/forms';
import {applyRules, type FormContents, type FormRules} from './rules';
import {type AttributeResponse, messagesOf, type SchemaField} from './schema';

type Answers = Record<string, AttributeValue[]>;

/**
 * A form that the server describes. The schema stays as it was sent; what the seller changes is kept
 * beside it, and outlasts a schema that is loaded anew.
 *
 *     const form = useServerForm(request.data?.attributes, rules);
 *     <ServerFields form={form} />
 *
 * `firstAnswers` are those of an earlier visit.
 */
export function useServerForm(
  schema: SchemaField[] | null | undefined,
  rules: FormRules,
  firstAnswers: Partial<Answers> = {},
) {
  const [
    {formData: answers, formError},
    {setFieldValue, setFieldError, setFormError, resetFormData, resetFormError},
  ] = useForm<Answers>({}, firstAnswers);

  const contents: FormContents = {
    valuesOf(key) {
      const field = schema?.find(one => one.key === key);
      return field && (answers[key] ?? field.default_value ?? []);
    },
    hasError: key => !!formError[key],
  };
  const fields = applyRules(schema ?? [], rules, contents);
  const valuesOf = ({key, default_value}: SchemaField) => answers[key] ?? default_value;
  const checkValues = (field: SchemaField) => validateField(valuesOf(field), field);

  return {
    /** By the fields' keys. */
    answers,
    /** All fields with the rules applied, the hidden ones too. */
    fields,
    /** What a field shows: the seller's answer, or else what the server holds. */
    valuesOf,
    /** What is wrong with a field: what was found last, or else what the schema says. */
    errorOf: ({key, errors}: SchemaField) => formError[key] || messagesOf(errors),

    /** Takes an answer; without one the field goes back to what the server holds. */
    answer({key}: SchemaField, values: AttributeValue[] | null) {
      setFieldValue(key, values ?? undefined);
      setFieldError(key, null);
    },

    /** Checks what shows, and says under each field what is wrong with it. */
    check(problemsOf: (field: SchemaField) => FieldProblem[] | undefined = checkValues) {
      const problems = fields
        .filter(field => !field.is_hidden)
        .map(field => [field.key, messagesOf(problemsOf(field))]);
      const errors = Object.fromEntries(problems.filter(([, message]) => message));
      setFormError(errors);
      return Object.keys(errors).length === 0;
    },

    /** Shows what the server found wrong with single fields. */
    showErrors(found: {key: string; errors?: FieldProblem[] | null}[]) {
      for (const {key, errors} of found) {
        if (errors?.length) {
          setFieldError(key, messagesOf(errors));
        }
      }
    },

    /** Forgets all answers, say because the server has them now. */
    reset() {
      resetFormData();
      resetFormError();
    },

    /** What the seller has answered, but for what is hidden by now. */
    responses: (): AttributeResponse[] =>
      Object.entries(answers).flatMap(([key, data]) => {
        const field = fields.find(one => one.key === key);
        return data && !field?.is_hidden ? [{key, server_data: field?.server_data, data}] : [];
      }),
  };
}

export type ServerForm = ReturnType<typeof useServerForm>;
