import {StyleSheet} from 'react-native';
import {CardHeader, CardLayout, FactRows} from '@/ui/display';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface OrderDetailCardProps {
  title?: string;
  /** Rows without a value are left out. */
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
