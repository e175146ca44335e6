import {StyleSheet} from 'react-native';
import {NumberBadge} from '@/ui/display';
import {LinkRow} from '@/ui/lists';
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
        <LinkRow
          key={status}
          title={label}
          accessibilityLabel={`${label}, ${total}`}
          onPress={() => onPress({status, label})}>
          <NumberBadge style={status === 'SELLER_PENDING' && styles.urgent}>{total}</NumberBadge>
        </LinkRow>
      );
    })}
  </>
);

const styles = StyleSheet.create({
  title: {padding: 12, backgroundColor: OvColors.White},
  urgent: {borderColor: palette.CORAL_LIGHT, backgroundColor: palette.CORAL_BACKGROUND},
});
