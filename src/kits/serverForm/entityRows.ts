import {parseJson} from '@/runtime/util';
import {type AttributeRow, type AttributeValue} from '@/ui/forms';
import {type SchemaField, textOf} from './schema';

/** The rows that a repeated group of fields holds; at first those that the server suggests. */
export function rowsOf(field: SchemaField, values?: AttributeValue[] | null): AttributeRow[] {
  const value = values?.[0]?.value;
  // What has been sent as text may come back as text.
  const rows = typeof value === 'string' ? parseJson(value, undefined) : value;
  return Array.isArray(rows) && rows.length > 0
    ? rows
    : suggestedRows(field.entity_definition ?? []);
}

/** The suggestions of each field stand in the order of the rows. There is always a first row. */
function suggestedRows(definition: SchemaField[]): AttributeRow[] {
  const hasSome = definition.some(({default_value}) => textOf(default_value?.[0]));
  const count = hasSome
    ? Math.max(...definition.map(({default_value}) => default_value?.length ?? 0))
    : 1;
  return Array.from({length: count}, (_, position) =>
    Object.fromEntries(
      definition.flatMap(({key, default_value}) => {
        const value = default_value?.[position];
        return value ? [[key, value]] : [];
      }),
    ),
  );
}

/** The answer that holds these rows. The server knows each by the time at which it was made. */
export const answerOf = (rows: AttributeRow[]): AttributeValue[] => {
  const now = Date.now();
  const value = rows.map((row, position) =>
    textOf(row.id) ? row : {...row, id: {value: now + position, qualifier: null}},
  );
  return [{value}];
};

/** Whether another row may follow: all that has to be filled in in this one is. */
export const isComplete = (definition: SchemaField[], row: AttributeRow = {}) =>
  definition.every(({key, is_mandatory}) => key === 'id' || !is_mandatory || textOf(row[key]));
