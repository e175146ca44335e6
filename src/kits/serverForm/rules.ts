import {type AttributeValue} from '@/ui/forms';
import {type FieldDependency, firstText, type SchemaField} from './schema';

/** What the rules of a form look at. */
export interface FormContents {
  /** What a field holds now: the seller's answer, or else the server's; undefined: no such field. */
  valuesOf(key: string): AttributeValue[] | undefined;
  /** Whether something is said to be wrong with a field. */
  hasError(key: string): boolean;
}

/** What becomes of a field that depends on others. */
export type FormRules = (field: SchemaField, form: FormContents) => Partial<SchemaField>;

/** Whether a rule holds. Undefined when the deciding field isn't part of the form. */
export function ruleHolds(
  {depends_on, dependency_values}: FieldDependency,
  form: FormContents,
): boolean | undefined {
  const values = form.valuesOf(depends_on);
  return values && !!values.length && !!dependency_values?.includes(firstText(values));
}

/** The form with its rules applied; fields without any stay as the server sent them. */
export const applyRules = (schema: SchemaField[], rules: FormRules, form: FormContents) =>
  schema.map(field => (field.dependencies?.length ? {...field, ...rules(field, form)} : field));

interface ListingRulesOptions {
  /** Whether a field shows while the rules that show it can't be told. */
  isShownUntold?: (field: SchemaField) => boolean;
  /** A rule can't be told either while the field that it reads is empty. */
  needsValues?: boolean;
}

/**
 * The rules of a listing's own form, old or new: all rules of a kind have to hold. `isShownAtFirst`
 * decides on fields that no rule shows or hides.
 */
export const listingRules =
  (
    isShownAtFirst: (field: SchemaField, form: FormContents) => boolean,
    {isShownUntold = ({is_hidden}) => !is_hidden, needsValues = false}: ListingRulesOptions = {},
  ): FormRules =>
  (field, form) => {
    const holds = (rule: FieldDependency) =>
      needsValues && !form.valuesOf(rule.depends_on)?.length ? undefined : ruleHolds(rule, form);
    const allHold = (
      type: FieldDependency['dependency_type'],
      otherwise: boolean,
      ifUnknown = otherwise,
    ) => {
      const rules = rulesOf(field, type);
      return rules.length ? rules.every(rule => holds(rule) ?? ifUnknown) : otherwise;
    };
    const isApplicable = !rulesOf(field, 'NOT_APPLICABLE_FOR_SELLER').some(holds);
    const isVisible = allHold('VISIBILITY', isShownAtFirst(field, form), isShownUntold(field));
    return {
      allowed_values: allowedOptions(field, form),
      is_mandatory: allHold('MANDATORY', !!field.is_mandatory),
      is_hidden: !isApplicable || !isVisible,
    };
  };

const rulesOf = (field: SchemaField, type: FieldDependency['dependency_type']) =>
  (field.dependencies ?? []).filter(({dependency_type}) => dependency_type === type);

/** The options that the values of other fields leave. */
function allowedOptions(field: SchemaField, form: FormContents) {
  let options = field.allowed_values;
  for (const {depends_on, value_dependency_map} of rulesOf(field, 'VALUE')) {
    const allowed = value_dependency_map?.[firstText(form.valuesOf(depends_on))];
    if (allowed) {
      options = pick(options ?? {}, allowed);
    }
  }
  return options;
}

/** The options of these ids that have a label, in this order. */
const pick = (options: Record<string, string>, ids: string[]) =>
  Object.fromEntries(ids.filter(id => options[id]).map(id => [id, options[id]]));
