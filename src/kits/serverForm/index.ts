export {answerOf, rowsOf} from './entityRows';
export {type FieldInput, type FieldInputProps} from './FieldInput';
export {OptionsInput} from './OptionsInput';
export {type FormRules, listingRules, ruleHolds} from './rules';
export {
  type AttributeResponse,
  type FieldDependency,
  firstText,
  type SchemaField,
  textOf,
  withoutNulls,
} from './schema';
export {type FieldExtras} from './ServerField';
export {ServerFields} from './ServerFields';
export {type ServerForm, useServerForm} from './useServerForm';
