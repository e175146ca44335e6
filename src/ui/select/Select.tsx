import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {PickerField} from '../inputs/PickerField';
import {ChevronDown} from '../icons/glyphs';
import {ask} from '../overlays/ask';
import {
  type SelectChoice,
  SelectDrawer,
  type SelectDrawerProps,
  type SelectOption,
  type SelectValue,
} from './SelectDrawer';
import type {SelectionTypeName} from './selectionRules';

/** An option of a field whose value has a unit. */
export interface QualifiedOption extends SelectOption {
  qualifier?: string | null;
}

export interface SelectProps<Option, Type extends SelectionTypeName> extends Omit<
  SelectDrawerProps<Option, Type>,
  'onCancel'
> {
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  placeholder?: string;
  /** The units to choose from, in a field of their own below. */
  qualifierOptions?: string[];
  /** Draws a field of the caller's own. */
  renderInput?(field: {onFieldPress(): void; disabled?: boolean; displayValue: string}): ReactNode;
}

/** A field whose value is chosen in the shared drawer. */
export function Select<Option extends QualifiedOption, Type extends SelectionTypeName>({
  value,
  title,
  onChange,
  style,
  disabled,
  placeholder,
  qualifierOptions = [],
  renderInput,
  ...rest
}: SelectProps<Option, Type>) {
  const qualifier = [value].flat()[0]?.qualifier;
  const displayValue = getDisplayValue(value, placeholder || '-- Select --');

  // A changed choice, or a changed unit, is still a choice of the same kind.
  const report = (changed: SelectValue<Option>) => onChange(changed as SelectChoice<Option, Type>);

  const onFieldPress = async () => {
    const answer = await ask<{choice: SelectChoice<Option, Type>}>(answer => (
      <SelectDrawer
        {...rest}
        title={title}
        value={value}
        onCancel={() => answer()}
        onChange={choice => answer({choice})}
      />
    ));
    if (!answer) return;
    const {choice} = answer;
    // The options know no unit: the field's own goes with every choice.
    report(qualifierOptions.length ? withQualifier(choice, qualifier) : choice);
  };

  if (renderInput) return renderInput({onFieldPress, disabled, displayValue});
  return (
    <>
      <PickerField
        title={title}
        RightIcon={ChevronDown}
        style={style}
        disabled={disabled}
        onPress={onFieldPress}>
        {displayValue}
      </PickerField>
      {qualifierOptions.length > 0 && (
        <Select
          title={`${title} qualifier`}
          selectionType="SINGLE"
          options={qualifierOptions.map(asOption)}
          value={qualifier ? asOption(qualifier) : undefined}
          onChange={chosen => report(withQualifier(value ?? ({} as Option), chosen?.id))}
        />
      )}
    </>
  );
}

const asOption = (id: string) => ({id, label: id});

function withQualifier<Option>(value: SelectValue<Option>, qualifier?: string | null) {
  return Array.isArray(value)
    ? value.map(option => ({...option, qualifier}))
    : value && {...value, qualifier};
}

function getDisplayValue(value: SelectValue<SelectOption>, placeholder: string) {
  if (Array.isArray(value)) {
    return value
      .map(option => option?.label)
      .filter(Boolean)
      .join(', ');
  }
  return value?.label ?? placeholder;
}
