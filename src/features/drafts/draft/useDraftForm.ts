import {useState} from 'react';
import {
  answerOf,
  type AttributeResponse,
  listingRules,
  rowsOf,
  type SchemaField,
  type ServerForm,
  useServerForm,
  type WrittenAnswers,
} from '@/kits/serverForm';
import {type AttributeValue} from '@/ui/forms';
import {type DraftSchema, type FieldGroup} from '../shared/requests';
import {type DraftCard} from './requests';

const groups: readonly FieldGroup[] = [
  'MANDATORY_CATALOG_ATTRIBUTES',
  'ADDITIONAL_ATTRIBUTES',
  'LISTING_ATTRIBUTES',
];

/** Until a rule can be told, the server means the opposite of what it says of its field. */
const draftRules = listingRules(() => true, {
  isShownUntold: ({is_visible}) => !is_visible,
  needsValues: true,
});

/** With an empty list of rules a field goes by `is_visible`. */
const readField = (field: SchemaField): SchemaField =>
  field.dependencies?.length === 0 ? {...field, is_hidden: field.is_visible === false} : field;

const fieldsOf = ({attributes}: DraftSchema) =>
  groups.flatMap(group => attributes?.[group] ?? []).map(readField);

const empty: AttributeValue[] = [{value: ''}];

const hasRows = ({default_value}: SchemaField) => Array.isArray(default_value?.[0]?.value);

/** Rows that were made here travel as text, without those that nobody has filled in. */
function textOfRows(field: SchemaField, values?: AttributeValue[] | null): AttributeValue[] {
  const answer = values?.length ? values : answerOf(rowsOf(field));
  const [{value}] = answer;
  // What the server holds as text goes back as it came.
  if (!Array.isArray(value)) return answer;
  const filled = value.filter(row => Object.keys(row).some(key => key !== 'id'));
  return [{value: JSON.stringify(filled)}];
}

/** The fields of a draft. What was typed outlasts every save, and every form that is loaded anew. */
export function useDraftForm(
  schema: DraftSchema | null,
  cards: DraftCard[],
  kept?: WrittenAnswers,
) {
  const fields = schema && fieldsOf(schema);
  const form = useServerForm(fields, draftRules, kept);
  const [firstFields, setFirstFields] = useState(fields);
  if (fields && !firstFields) setFirstFields(fields);
  const cameWithRows = (key: string) =>
    !!firstFields?.some(field => field.key === key && hasRows(field));

  const answer: ServerForm['answer'] = (field, values) =>
    form.answer(field, values?.length ? values : empty);

  /** Of a product on sale some groups have no card. */
  const isShown = ({key, is_hidden}: SchemaField) =>
    !is_hidden &&
    cards.some(card => schema?.attributes?.[card.key]?.some(field => field.key === key));

  function dataOf(field: SchemaField) {
    const values = form.valuesOf(field);
    // What was never shown has no answer, not an empty one.
    if (!values?.length && !isShown(field)) return values ?? undefined;
    if (field.type === 'ENTITY' && !cameWithRows(field.key)) return textOfRows(field, values);
    return values ?? (field.type === 'TEXTFIELD' ? empty : undefined);
  }
  /** The server wants all that it asked for, changed or not. */
  const responses = (): AttributeResponse[] =>
    form.fields.flatMap(field => {
      const data = dataOf(field);
      // A heading may have no key.
      return data && field.key ? [{key: field.key, server_data: field.server_data, data}] : [];
    });
  return {...form, answer, responses};
}
