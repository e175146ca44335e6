import {type FieldInputProps, textOf} from '@/kits/serverForm';
import {ListingOptions} from '../forms/ListingOptions';
import {joinProfiles, splitProfiles} from './sections';

/** Who keeps and ships a listing: several together are one option, but a value each. */
export function FulfilmentInput({values, onChange, ...rest}: FieldInputProps) {
  const joined = values?.length ? [{value: joinProfiles(values.map(textOf))}] : values;
  return (
    <ListingOptions
      {...rest}
      values={joined}
      onChange={chosen =>
        onChange(chosen && splitProfiles(textOf(chosen[0])).map(value => ({value})))
      }
    />
  );
}
