import {type AttributeRow, type AttributeValue, type FieldProblem, validateField} from '@/ui/forms';
import {rowsOf} from './entityRows';
import {type SchemaField, textOf} from './schema';

export const isGroup = ({type}: SchemaField) => type === 'ENTITY';

/** The fields of a group's row, in their order. Each row's id is the app's own affair. */
export const partsOf = ({entity_definition}: SchemaField) =>
  (entity_definition ?? [])
    .filter(({key}) => key !== 'id')
    .sort((a, b) => (a.widget_order ?? 0) - (b.widget_order ?? 0));

const isBlank = (row: AttributeRow) =>
  Object.entries(row).every(([key, item]) => key === 'id' || !textOf(item));

/** What is wrong with what a field holds; with a group: in any of its rows. */
export function problemsIn(
  field: SchemaField,
  values?: AttributeValue[] | null,
): FieldProblem[] | undefined {
  if (!isGroup(field)) return validateField(values, field);
  if (field.is_editable === false) return undefined;
  const rows = rowsOf(field, values);
  // Nothing was there, and nothing has to be.
  if (!field.is_mandatory && [...rows, ...rowsOf(field)].every(isBlank)) return undefined;
  const problems = rows.flatMap(row =>
    partsOf(field)
      .filter(part => !part.is_hidden && part.is_editable !== false)
      .flatMap(part => validateField(row[part.key] ? [row[part.key]] : [], part) ?? []),
  );
  return problems.length > 0 ? problems : undefined;
}
