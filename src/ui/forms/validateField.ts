import {type Bound, formValidators} from './formValidators';
import {type AttributeValue, FormFieldDataType} from './schemaField';

/** What the checks read of a server-described field. */
export interface ValidatedField {
  is_mandatory?: boolean | null;
  type?: string | null;
  action?: string | null;
  data_type?: string | null;
  min_value?: Bound;
  max_value?: Bound;
}

export interface FieldProblem {
  message: string;
}

const mandatory: FieldProblem = {message: 'This field is mandatory'};

const isMissing = ({value}: AttributeValue) => !String(value ?? '').trim();

const formChecks: Partial<Record<string, typeof formValidators.isInteger>> = {
  [FormFieldDataType.INT]: formValidators.isInteger,
  [FormFieldDataType.DECIMAL]: formValidators.isDecimal,
};

/** Options are the server's own values, and dates come from a picker. */
const pickedTypes = ['OPTIONS', 'TOGGLE', 'DATE_FIELD'];

/** Their values are there or not: none is blank, and what the server says of a document is its own affair. */
const typesWithoutText = ['DATE_FIELD', 'BUTTON'];

function numberProblems(values: AttributeValue[], field: ValidatedField): FieldProblem[] {
  const checkForm = formChecks[field.data_type ?? ''];
  if (!checkForm || pickedTypes.includes(field.type ?? '')) return [];
  return values
    .map(({value}) => {
      const text = String(value ?? '');
      return (
        checkForm(text).errMsg ||
        formValidators.isValueInRange(text, field.min_value, field.max_value).errMsg
      );
    })
    .filter(Boolean)
    .map(message => ({message}));
}

function problemsOf(values: AttributeValue[], field: ValidatedField): FieldProblem[] {
  if (field.is_mandatory) {
    if (!values.length) return [mandatory];
    const missing = typesWithoutText.includes(field.type ?? '') ? [] : values.filter(isMissing);
    if (missing.length) return missing.map(() => mandatory);
  }
  return numberProblems(values, field);
}

/** What is wrong with the values of a server-described field, or nothing. */
export function validateField(
  values: AttributeValue[] | null | undefined,
  field: ValidatedField,
): FieldProblem[] | undefined {
  const problems = problemsOf(values ?? [], field);
  return problems.length ? problems : undefined;
}
