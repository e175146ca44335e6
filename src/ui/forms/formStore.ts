import {createStore} from 'zustand';

export type FieldError = string | null | undefined;

export interface FieldMeta {
  hidden: boolean;
  disabled: boolean;
}

export interface FormMaps<Fields> {
  formData: Partial<Fields>;
  formError: Partial<Record<keyof Fields, FieldError>>;
  formMeta: Partial<Record<keyof Fields, FieldMeta>>;
}

export interface FormActions<Fields> {
  setFieldValue<Name extends keyof Fields>(field: Name, value: Fields[Name] | undefined): void;
  setFieldError(field: keyof Fields, error: FieldError): void;
  validateField(field: keyof Fields, formData?: Partial<Fields>): void;
  setFieldMeta(field: keyof Fields, meta: Partial<FieldMeta>): void;
  hideField(field: keyof Fields): void;
  showField(field: keyof Fields): void;
  disableField(field: keyof Fields): void;
  enableField(field: keyof Fields): void;
  setFormData(formData: Partial<Fields>): void;
  setFormError(formError: FormMaps<Fields>['formError']): void;
  resetFormData(): void;
  resetFormError(): void;
}

export interface FormRules<Fields> {
  /** What is wrong with a field, judged by the whole form. */
  validations?: {[Name in keyof Fields]?: (formData: Partial<Fields>) => FieldError};
  /**
   * What else changes after the seller has changed a field. It runs at once, so what the same handler
   * sets afterwards lies over it: set the fields that others depend on last. No form needs it yet.
   */
  sideEffects?: {
    [Name in keyof Fields]?: (formData: Partial<Fields>, actions: FormActions<Fields>) => void;
  };
}

export const getDefaultFormMeta = (): FieldMeta => ({hidden: false, disabled: false});

/**
 * The form outside React's rendering, so that a change can be read at once: by the next change in
 * the same handler, and by a submit that follows it.
 */
export function createForm<Fields extends object>(
  rules: {readonly current: FormRules<Fields>},
  formData: Partial<Fields>,
) {
  const store = createStore<FormMaps<Fields>>(() => ({formData, formError: {}, formMeta: {}}));

  /** A passing rule takes back what a rule wrote, never what the screen wrote (a server's refusal). */
  const errorsOfRules = new Set<keyof Fields>();

  const writeError = (field: keyof Fields, error: FieldError) =>
    store.setState(({formError}) => ({formError: {...formError, [field]: error}}));

  const actions: FormActions<Fields> = {
    setFieldValue(field, value) {
      const formData = {...store.getState().formData, [field]: value};
      store.setState({formData});
      actions.validateField(field);
      rules.current.sideEffects?.[field]?.(formData, actions);
    },
    setFieldError(field, error) {
      errorsOfRules.delete(field);
      writeError(field, error);
    },
    validateField(field, formData = store.getState().formData) {
      const validate = rules.current.validations?.[field];
      if (validate) {
        errorsOfRules.add(field);
        writeError(field, validate(formData));
      }
    },
    setFieldMeta(field, meta) {
      store.setState(({formMeta}) => ({
        formMeta: {...formMeta, [field]: {...getDefaultFormMeta(), ...formMeta[field], ...meta}},
      }));
    },
    hideField: field => actions.setFieldMeta(field, {hidden: true}),
    showField: field => actions.setFieldMeta(field, {hidden: false}),
    disableField: field => actions.setFieldMeta(field, {disabled: true}),
    enableField: field => actions.setFieldMeta(field, {disabled: false}),
    setFormData: formData => store.setState({formData}),
    setFormError(formError) {
      errorsOfRules.clear();
      store.setState({formError});
    },
    resetFormData: () => actions.setFormData({}),
    resetFormError: () => actions.setFormError({}),
  };

  /** Writes every failing rule's error, so that the seller sees all of them at once. */
  const isValidForm = () => {
    for (const field of Object.keys(rules.current.validations ?? {}) as (keyof Fields)[]) {
      const error = rules.current.validations?.[field]?.(store.getState().formData);
      if (error || errorsOfRules.has(field)) {
        errorsOfRules.add(field);
        writeError(field, error);
      }
    }
    return Object.values(store.getState().formError).every(error => !error);
  };

  return {store, actions, isValidForm};
}
