import {StyleSheet} from 'react-native';
import {CardHeader, CardItem, CardLayout} from '@/ui/display';
import {Flex} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface OrderDetailCardProps {
  title?: string;
  /** Rows without a value are left out. */
  info: {title: string; value?: string | number | null}[];
}

/** What there is to know, a row for each thing. */
export function OrderDetailCard({title, info}: OrderDetailCardProps) {
  const rows = info.filter(({value}) => value);
  return (
    <CardLayout style={styles.card}>
      {title && (
        <CardHeader>
          <Text color={OvColors.Black} fontWeight="bold">
            {title}
          </Text>
        </CardHeader>
      )}
      {rows.map((row, index) => (
        <CardItem key={row.title} align="flex-start" isLast={index === rows.length - 1}>
          <Flex>
            <Text>{row.title}</Text>
          </Flex>
          <Flex>
            <Text selectable color={OvColors.Black}>
              {row.value}
            </Text>
          </Flex>
        </CardItem>
      ))}
    </CardLayout>
  );
}

// The rows keep their own distance to the sides and to what follows.
const styles = StyleSheet.create({card: {paddingHorizontal: 0, paddingBottom: 0}});
