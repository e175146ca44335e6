import type {KeyboardTypeOptions} from 'react-native';

export const FormFieldDataType = {STRING: 'STRING', DECIMAL: 'DECIMAL', INT: 'INT'} as const;
export type FormFieldDataType = keyof typeof FormFieldDataType;

/** One value of a server-described field; the field itself always holds a list of them. */
export interface AttributeValue {
  value?: string | number | AttributeRow[] | null;
  /** The unit that the value is measured in. */
  qualifier?: string | null;
}

/** One row of a repeated group of fields, by their keys. */
export type AttributeRow = Record<string, AttributeValue>;

const keyboards: Partial<Record<string, KeyboardTypeOptions>> = {
  [FormFieldDataType.DECIMAL]: 'decimal-pad',
  [FormFieldDataType.INT]: 'number-pad',
};

export const getKeyBoardTypeFromDataType = (dataType?: string | null): KeyboardTypeOptions =>
  keyboards[dataType ?? ''] ?? 'default';
