export {useBoolean, useVisibility} from './useBoolean';
export {useForm, type FormState} from './useForm';
export {
  getDefaultFormMeta,
  type FieldError,
  type FieldMeta,
  type FormActions,
  type FormRules,
} from './formStore';
