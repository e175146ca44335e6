import {useState} from 'react';
import {type RequestError} from '@/runtime/net';
import {type AttributeValue, type FieldProblem, useForm} from '@/ui/forms';
import {type Changes, useChanges} from '@/ui/page';
import {heldIn, isSameAnswer} from './answers';
import {isGroup, problemsIn} from './problems';
import {readRefusal} from './refusal';
import {applyRules, type FormContents, type FormRules} from './rules';
import {type AttributeResponse, messagesOf, type SchemaField} from './schema';

export type WrittenAnswers = Changes<AttributeValue[]>;

/** What the last check, or the server, has against a form. */
interface Verdict {
  /** Of the fields that it names, the first in front. */
  keys: string[];
  /** What is said of the form as a whole. */
  texts: string[];
}

const itself = (key: string) => key;

const nothingWrong: Verdict = {keys: [], texts: []};

/**
 * A form that the server describes. The schema stays as it was sent; what the seller changes is kept
 * beside it, and outlasts a schema that is loaded anew.
 *
 *     const form = useServerForm(request.data?.attributes, rules);
 *     <ServerFields form={form} />
 *
 * `kept` is what an earlier visit has left unsent.
 */
export function useServerForm(
  schema: SchemaField[] | null | undefined,
  rules: FormRules,
  kept?: WrittenAnswers,
) {
  const fieldOf = (key: string) => schema?.find(field => field.key === key);
  const {changes, isChanged, change, markSent, reset} = useChanges<AttributeValue[]>(
    schema && Object.fromEntries(schema.map(field => [field.key, heldIn(field)])),
    kept,
    (one, other, key) => {
      const field = fieldOf(key);
      return !!field && isSameAnswer(field, one, other);
    },
  );
  const {answers} = changes;
  const [{formError}, {setFieldError, setFormError, resetFormError}] = useForm();
  const [verdict, setVerdict] = useState(nothingWrong);

  const contents: FormContents = {
    valuesOf(key) {
      const field = fieldOf(key);
      return field && (answers[key] ?? field.default_value ?? []);
    },
    // What was complained of stays in sight while it is mended.
    hasError: key => !!formError[key] || verdict.keys.includes(key),
  };
  const fields = applyRules(schema ?? [], rules, contents);
  const valuesOf = ({key, default_value}: SchemaField) => answers[key] ?? default_value;
  const checkValues = (field: SchemaField) => problemsIn(field, valuesOf(field));
  const isMended = (key: string) => {
    const group = fields.find(field => field.key === key && isGroup(field));
    return !formError[key] && !(group && checkValues(group));
  };
  const isOver = verdict.keys.length > 0 ? verdict.keys.every(isMended) : !verdict.texts.length;

  return {
    /** By the fields' keys. */
    answers,
    /** For `useUnsaved`. */
    written: changes,
    /** Whether something would be lost with them, for `useUnsaved`. */
    isChanged,
    /** All fields with the rules applied, the hidden ones too. */
    fields,
    /** What a field shows: the seller's answer, or else what the server holds. */
    valuesOf,
    /** What is wrong with a field: what was found last, or else what the schema says. */
    errorOf: ({key, errors}: SchemaField) => formError[key] || messagesOf(errors),
    setError: ({key}: SchemaField, message: string) => setFieldError(key, message),
    /** What is said of the form as a whole, maybe no word; missing when nothing is left to mend. */
    faults: isOver ? undefined : verdict.texts,
    verdict,

    /** Takes an answer; without one the field goes back to what the server holds. */
    answer({key}: SchemaField, values: AttributeValue[] | null) {
      change(key, values ?? undefined);
      setFieldError(key, null);
    },

    /** Checks what shows, and says under each field what is wrong with it. */
    check(problemsOf: (field: SchemaField) => FieldProblem[] | undefined = checkValues) {
      const wrong = fields
        .filter(field => !field.is_hidden)
        .map(field => ({field, message: messagesOf(problemsOf(field))}))
        .filter(({message}) => message);
      // The fields of a group say it themselves.
      const own = wrong.filter(({field}) => !isGroup(field));
      setFormError(Object.fromEntries(own.map(({field, message}) => [field.key, message])));
      setVerdict({keys: wrong.map(({field}) => field.key), texts: []});
      return wrong.length === 0;
    },

    /** Shows what the server has against the answers. `nameOf`: the field that stands for another. */
    showRefusal(error: RequestError, nameOf = itself) {
      const {texts, fields} = readRefusal(error);
      const wrong = fields.filter(({message}) => message);
      wrong.forEach(({key, message}) => setFieldError(nameOf(key), message));
      setVerdict({keys: wrong.map(({key}) => nameOf(key)), texts});
    },

    /** As the answers go out. */
    markSent,

    /** Forgets all answers, say because the server has them now. */
    reset() {
      reset();
      resetFormError();
      setVerdict(nothingWrong);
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
