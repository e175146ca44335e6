import {StyleSheet} from 'react-native';
import {NumberBadge} from '@/ui/display';
import {ChevronRight} from '@/ui/icons';
import {PressableRow, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, orvantaPalette as palette} from '@/ui/theme';
import {type Bucket} from '../shared/statuses';

export interface OpenBucket {
  status: Bucket;
  label: string;
}

interface BucketRowsProps {
  title: string;
  labels: Partial<Record<Bucket, string>>;
  countOf: (bucket: Bucket) => number;
  onPress: (bucket: OpenBucket) => void;
}

/** How many claims there are of each kind. */
export const BucketRows = ({title, labels, countOf, onPress}: BucketRowsProps) => (
  <>
    <Text role="heading" type={TextType.HEADER} style={styles.title}>
      {title}
    </Text>
    {(Object.entries(labels) as [Bucket, string][]).map(([status, label]) => {
      const total = countOf(status);
      return (
        <PressableRow
          key={status}
          justify="space-between"
          aria-label={`${label}, ${total}`}
          onPress={() => onPress({status, label})}
          style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Row spacing={8}>
            <NumberBadge style={status === 'SELLER_PENDING' && styles.urgent}>{total}</NumberBadge>
            <ChevronRight size={16} />
          </Row>
        </PressableRow>
      );
    })}
  </>
);

const styles = StyleSheet.create({
  title: {padding: 12, backgroundColor: OvColors.White},
  row: {
    minHeight: 48,
    paddingHorizontal: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: OvColors.Gray2,
    backgroundColor: OvColors.White,
  },
  label: {flex: 1},
  urgent: {borderColor: palette.CORAL_LIGHT, backgroundColor: palette.CORAL_BACKGROUND},
});
