import {StyleSheet} from 'react-native';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {CardLayout} from './Card';
import {FactRows} from './FactRows';
import {CardHeader} from './OrderCardLayout';

interface OrderDetailCardProps {
  title?: string;
  /** Those without a value are left out. */
  info: {title: string; value?: string | number | null}[];
}

/** What there is to know, a row for each thing. */
export const OrderDetailCard = ({title, info}: OrderDetailCardProps) => (
  <CardLayout style={styles.card}>
    {title && (
      <CardHeader>
        <Text color={OvColors.Black} fontWeight="bold">
          {title}
        </Text>
      </CardHeader>
    )}
    <FactRows facts={info.filter(({value}) => value)} />
  </CardLayout>
);

// The rows keep their own distance to the sides and to what follows.
const styles = StyleSheet.create({card: {paddingHorizontal: 0, paddingBottom: 0}});
