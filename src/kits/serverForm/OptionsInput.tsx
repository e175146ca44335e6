import {type QualifiedOption, Select} from '@/ui/select';
import {type FieldInputProps} from './FieldInput';

interface OptionsInputProps extends FieldInputProps {
  /** With more options than that there is a search box. */
  searchAbove?: number;
  /** Stands there until something is chosen. */
  placeholder?: string;
}

/** One or several of the options that the server allows, with their unit where there are any. */
export function OptionsInput({
  field: {title, action, allowed_values, qualifier_values},
  values,
  disabled,
  searchAbove = 10,
  placeholder,
  onChange,
}: OptionsInputProps) {
  const options: (QualifiedOption & {id: string})[] = Object.entries(allowed_values ?? {}).map(
    ([id, label]) => ({id, label}),
  );
  const chosen = values?.flatMap(({value, qualifier}) =>
    options.filter(({id}) => id === value).map(option => ({...option, qualifier})),
  );
  const isMultiple = action === 'MULTI_SELECT';
  return (
    <Select
      title={title ?? ''}
      options={options}
      selectionType={isMultiple ? 'MULTIPLE' : 'SINGLE'}
      searchable={options.length > searchAbove}
      qualifierOptions={qualifier_values ?? undefined}
      disabled={disabled}
      placeholder={placeholder}
      value={isMultiple ? chosen : chosen?.[0]}
      onChange={choice =>
        onChange(
          choice
            ? [choice].flat().map(({id, qualifier}) => ({value: id, ...(qualifier && {qualifier})}))
            : null,
        )
      }
    />
  );
}

export const yesOrNo: Record<string, string> = {true: 'Yes', false: 'No'};

export const ToggleInput = ({field, ...rest}: OptionsInputProps) => (
  <OptionsInput {...rest} field={{...field, action: undefined, allowed_values: yesOrNo}} />
);
