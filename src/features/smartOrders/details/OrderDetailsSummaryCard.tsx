import {StyleSheet, View} from 'react-native';
import {CardLayout} from '@/ui/display';
import {CheckCircle, RadioBtnUnchecked} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type SmartOrder} from '../records/smartOrder';

type Section = SmartOrder['orderDetailsSummary'][number];

const marks = {
  completed: <CheckCircle size={24} color={OvColors.Meadow} />,
  active: <RadioBtnUnchecked size={24} color={OvColors.Blue} />,
  upcoming: <RadioBtnUnchecked size={24} color={OvColors.Gray1} />,
};

/** Facts about an order; those of its way to the buyer are marked by how far it has come. */
export const OrderDetailsSummaryCard = ({title, items}: Section) =>
  items.length > 0 && (
    <CardLayout>
      <View style={styles.title}>
        <Text color={OvColors.Black} fontWeight="bold">
          {title}
        </Text>
      </View>
      {items.map(item => (
        <Row
          key={item.title}
          align={item.status ? 'center' : 'flex-start'}
          spacing={8}
          style={[styles.row, item.status === 'active' && styles.latest]}>
          {item.status && marks[item.status]}
          <Text maxFontSizeMultiplier={1.8} style={styles.name}>
            {item.title}
          </Text>
          <Text selectable color={OvColors.Black} style={styles.value}>
            {item.value || '-'}
          </Text>
        </Row>
      ))}
    </CardLayout>
  );

const styles = StyleSheet.create({
  title: {
    paddingBottom: 8,
    marginBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  row: {paddingVertical: 6},
  latest: {borderBottomWidth: 1, borderBottomColor: OvColors.GrayBottomBorder},
  name: {flex: 2},
  value: {flex: 3},
});
