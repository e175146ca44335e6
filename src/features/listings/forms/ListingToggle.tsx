import {type FieldInputProps, ToggleInput} from '@/kits/serverForm';

/** What nobody has said of a listing counts as "Yes", unless the seller has to say it. */
export const ListingToggle = (props: FieldInputProps) => (
  <ToggleInput {...props} placeholder={props.field.is_mandatory ? '-- Please Select --' : 'Yes'} />
);
