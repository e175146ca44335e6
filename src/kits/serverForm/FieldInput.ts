import {type ComponentType} from 'react';
import {type AttributeValue} from '@/ui/forms';
import {type SchemaField} from './schema';

/** A picture in a text field that leads to something of use there. */
export interface FieldIcon {
  label: string;
  image: string;
  onPress(field: SchemaField): void;
}

export interface FieldInputProps {
  field: SchemaField;
  values?: AttributeValue[] | null;
  disabled?: boolean;
  icon?: FieldIcon;
  /** Receives all values anew; null takes the answer back. */
  onChange(values: AttributeValue[] | null): void;
}

export type FieldInput = ComponentType<FieldInputProps>;
