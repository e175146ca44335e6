export {FormKit} from './FormKit';
export {useBoolean, useVisibility} from './useBoolean';
export {useForm, type FormState} from './useForm';
export {
  getDefaultFormMeta,
  type FieldError,
  type FieldMeta,
  type FormActions,
  type FormRules,
} from './formStore';
export {
  type AttributeRow,
  type AttributeValue,
  FormFieldDataType,
  FormFieldDependencyType,
  getKeyBoardTypeFromDataType,
} from './schemaField';
export {
  type FieldProblem,
  type UploadRecord,
  validateField,
  type ValidatedField,
} from './validateField';
