export {CHECK_ERRORS, tellFormErrors} from './formErrors';
export {FormKit} from './FormKit';
export {useBoolean, useVisibility} from './useBoolean';
export {useForm} from './useForm';
export {type AttributeRow, type AttributeValue, getKeyBoardTypeFromDataType} from './schemaField';
export {type FieldProblem, validateField, type ValidatedField} from './validateField';
