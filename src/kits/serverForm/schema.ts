import {type Optional} from '@/runtime/net';
import {type AttributeValue, type FieldProblem, type ValidatedField} from '@/ui/forms';

/** A rule that makes one field depend on the value of another. */
export interface FieldDependency {
  /** The key of the field that decides. */
  depends_on: string;
  dependency_type: 'MANDATORY' | 'VISIBILITY' | 'VALUE' | 'NOT_APPLICABLE_FOR_SELLER';
  /** The rule holds while the deciding field has one of them. */
  dependency_values?: string[] | null;
  /** What a rule that holds says; some forms have rules that hide. */
  constraint_positive?: boolean | null;
  /** Of a "VALUE" rule: the options that are left for each value of the deciding field. */
  value_dependency_map?: Record<string, string[]> | null;
}

/** A field as the server describes it. */
export interface SchemaField
  extends
    ValidatedField,
    Optional<{
      title: string;
      description: string;
      is_hidden: boolean;
      is_visible: boolean;
      is_editable: boolean;
      /** What the server holds; it counts until the seller changes the field. */
      default_value: AttributeValue[];
      /** The options' labels by their ids. */
      allowed_values: Record<string, string>;
      /** The units that a value can be measured in; the first is the usual one. */
      qualifier_values: string[];
      dependencies: FieldDependency[];
      /** Goes back with the answer, unread. */
      server_data: Record<string, unknown>;
      errors: FieldProblem[];
      /** The fields of one row of an "ENTITY", drawn by their `widget_order`. */
      entity_definition: SchemaField[];
      widget_order: number;
      is_repeatable: boolean;
      /** Files to read before the answer. */
      reference_documents: {link: string; title: string}[];
      /** What the button of a "BUTTON" says. */
      text: string;
      /** Go with the file that a "BUTTON" uploads. */
      document_scenario: string;
      upload_file_path: string;
      upload_file_param_name: string;
    }> {
  key: string;
}

/** The answer to one field, as every form sends it. */
export interface AttributeResponse {
  key: string;
  server_data?: Record<string, unknown> | null;
  data: AttributeValue[];
}

/** The text of a field's first value: what rules look at, and what a single field shows. */
export const firstText = (values?: AttributeValue[] | null) => textOf(values?.[0]);

/** Lists of rows have no text. */
export const textOf = (item?: AttributeValue) =>
  item?.value == null || Array.isArray(item.value) ? '' : String(item.value);

/** To compare with what the server holds: of the price "333.50" it makes 333.5. */
export const plainText = (value: string): string =>
  /^\d+\.\d+$/.test(value.trim()) ? String(Number(value)) : value.trim();

/** A unit that only one of them names is the usual one. */
export const isSame = (one?: AttributeValue, other?: AttributeValue): boolean =>
  plainText(textOf(one)) === plainText(textOf(other)) &&
  (!one?.qualifier || !other?.qualifier || one.qualifier === other.qualifier);

/** What is said under a field, a line each. */
export const messagesOf = (problems?: FieldProblem[] | null) =>
  (problems ?? []).map(({message}) => message).join('\n');

/** A schema's own data goes back with the answers, without its empty members. */
export const withoutNulls = (data?: Record<string, unknown> | null) =>
  data && Object.fromEntries(Object.entries(data).filter(([, value]) => value !== null));
