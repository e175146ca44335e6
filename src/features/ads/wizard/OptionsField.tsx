import {StyleSheet} from 'react-native';
import {RadioOptionItem} from '@/ui/inputs';
import {Column} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

export interface Option<Id> {
  id: Id;
  title: string;
  description: string;
}

interface OptionsFieldProps<Id> {
  options: readonly Option<Id>[];
  value: Id;
  disabled?: boolean;
  onChange: (id: Id) => void;
}

/** A few choices with their explanations, one below the other. */
export const OptionsField = <Id extends string>({
  options,
  value,
  disabled,
  onChange,
}: OptionsFieldProps<Id>) => (
  <Column role="radiogroup" style={styles.frame}>
    {options.map(({id, title, description}, place) => (
      <RadioOptionItem
        key={id}
        title={title}
        description={description}
        selected={id === value}
        disabled={disabled}
        isLast={place === options.length - 1}
        onPress={() => onChange(id)}
      />
    ))}
  </Column>
);

const styles = StyleSheet.create({
  frame: {borderWidth: 1, borderColor: OvColors.InnerBorder, borderRadius: 8},
});
