import {StyleSheet, View} from 'react-native';
import {ChoiceChips} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';

interface ChoiceRowProps<Value> {
  label: string;
  options: readonly {value: Value; label: string}[];
  selected?: Value;
  onChange: (value: Value) => void;
}

/** One assumption about the sale, with its choices in a row. */
export const ChoiceRow = <Value extends string | boolean>({
  label,
  options,
  selected,
  onChange,
}: ChoiceRowProps<Value>) => (
  <View role="radiogroup" aria-label={label}>
    <Text type={TextType.CAPTION} style={styles.label}>
      {label}
    </Text>
    <Row wrap="wrap">
      {options.map(({value, label}) => (
        <ChoiceChips
          key={String(value)}
          text={label}
          selected={value === selected}
          hitSlop={7}
          onPress={() => onChange(value)}
        />
      ))}
    </Row>
  </View>
);

const styles = StyleSheet.create({label: {marginBottom: 4}});
