import {type AttributeValue} from '@/ui/forms';
import {rowsOf} from './entityRows';
import {isGroup, partsOf} from './problems';
import {isSame, type SchemaField} from './schema';

/** What the server holds in a field. Each part of a group knows its own values. */
export const heldIn = (field: SchemaField): AttributeValue[] =>
  isGroup(field) ? [{value: rowsOf(field, field.default_value)}] : (field.default_value ?? []);

type Answer = AttributeValue[] | null;

const itemsIn = (field: SchemaField, answer: Answer) =>
  isGroup(field)
    ? rowsOf(field, answer).flatMap(row => partsOf(field).map(({key}) => row[key]))
    : (answer ?? []);

/** Whether two answers to a field say the same. */
export function isSameAnswer(field: SchemaField, one: Answer, other: Answer): boolean {
  const [items, others] = [itemsIn(field, one), itemsIn(field, other)];
  const longer = items.length > others.length ? items : others;
  return longer.every((_, place) => isSame(items[place], others[place]));
}
