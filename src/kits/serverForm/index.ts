export {heldIn, isSameAnswer} from './answers';
export {answerOf, rowsOf} from './entityRows';
export {FormFaults} from './FormFaults';
export {type FieldInput, type FieldInputProps} from './FieldInput';
export {OptionsInput, ToggleInput} from './OptionsInput';
export {problemsIn} from './problems';
export {namesFaults} from './refusal';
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
export {type ServerForm, useServerForm, type WrittenAnswers} from './useServerForm';
export {useTaxLinks} from './useTaxLinks';
