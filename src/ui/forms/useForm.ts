import {useState} from 'react';
import {useStore} from 'zustand';
import {useLatest} from '@/runtime/util';
import {
  createForm,
  getDefaultFormMeta,
  type FieldError,
  type FieldMeta,
  type FormActions,
  type FormMaps,
  type FormRules,
} from './formStore';

export interface FormState<Fields> extends FormMaps<Fields> {
  getFieldValue<Name extends keyof Fields>(field: Name): Fields[Name] | undefined;
  getFieldError(field: keyof Fields): FieldError;
  getFieldMeta(field: keyof Fields): FieldMeta;
  /** Runs every rule on the newest data and shows what each finds. For handlers, not for drawing. */
  isValidForm(): boolean;
}

/**
 * A form's values, errors and field visibility: `useForm<{email: string; pin: string}>({...})`.
 * The actions stay the same for the life of the screen.
 */
export function useForm<Fields extends object = Record<string, unknown>>(
  rules: FormRules<Fields> = {},
  firstData: Partial<Fields> = {},
): [FormState<Fields>, FormActions<Fields>] {
  const latestRules = useLatest(rules);
  const [form] = useState(() => createForm(latestRules, firstData));
  const maps = useStore(form.store);

  const state: FormState<Fields> = {
    ...maps,
    getFieldValue: field => maps.formData[field],
    getFieldError: field => maps.formError[field],
    getFieldMeta: field => maps.formMeta[field] ?? getDefaultFormMeta(),
    isValidForm: form.isValidForm,
  };
  return [state, form.actions];
}
