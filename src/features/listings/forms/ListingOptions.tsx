import {type FieldInputProps, OptionsInput} from '@/kits/serverForm';

export const ListingOptions = (props: FieldInputProps) => (
  <OptionsInput {...props} placeholder="-- Please Select --" />
);
