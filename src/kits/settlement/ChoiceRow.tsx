import {StyleSheet, View} from 'react-native';
import {ChoiceChips} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {PartnerContext} from './commission';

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

/** On which marketplace the sale is made. */
export const MarketPlaceChoice = (
  choice: Pick<ChoiceRowProps<PartnerContext>, 'selected' | 'onChange'>,
) => (
  <ChoiceRow
    label="Market Place"
    options={[
      {value: PartnerContext.ORVANTA, label: 'Orvanta'},
      {value: PartnerContext.KINNABO, label: 'Kinnabo'},
    ]}
    {...choice}
  />
);

const styles = StyleSheet.create({label: {marginBottom: 4}});
