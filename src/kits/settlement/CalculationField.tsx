import {StyleSheet, View} from 'react-native';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type CommissionField, isCharge} from './commission';
import {CustomRupee} from './CustomRupee';

/** One line of a settlement, with what it is made up of. */
export function CalculationField(line: CommissionField) {
  const {display_name, value, is_breakup_available, breakup_items} = line;
  return (
    <View style={styles.line}>
      <Row spacing={8} align="flex-start">
        <Text type={TextType.CAPTION} fontWeight="700" style={styles.name}>
          {display_name}
        </Text>
        <CustomRupee
          type={isCharge(line) ? 'GAIN' : 'LOSS'}
          value={value}
          fontWeight="700"
          style={styles.amount}
        />
      </Row>
      {is_breakup_available &&
        breakup_items?.map(({item_name, item_value}) => (
          <Row key={item_name} spacing={8} align="flex-start">
            <Text type={TextType.CAPTION} style={styles.name}>
              {item_name}
            </Text>
            <CustomRupee type="NEUTRAL" value={item_value} style={styles.amount} />
          </Row>
        ))}
    </View>
  );
}

const caption = {fontSize: 12, lineHeight: 16};

const styles = StyleSheet.create({
  line: {paddingVertical: 6, gap: 4},
  name: {flex: 1, textAlign: 'right'},
  amount: {flex: 1, ...caption},
});
