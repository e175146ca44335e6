import {StyleSheet} from 'react-native';
import {counted} from '@/ui/format';
import {ChevronRight} from '@/ui/icons';
import {FieldLayout} from '@/ui/inputs';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface ListingsFieldProps {
  count: number;
  onPress: () => void;
}

/** How many listings are advertised, and the way to choose others. */
export const ListingsField = ({count, onPress}: ListingsFieldProps) => {
  const text = count > 0 ? counted(count, 'Listing') : 'Select Listings';
  return (
    <FieldLayout
      accessibilityLabel={text}
      onPress={onPress}
      RightIcon={<ChevronRight size={20} color={OvColors.Gray4} />}
      style={styles.frame}>
      <Text color={OvColors.Black} numberOfLines={1}>
        {text}
      </Text>
    </FieldLayout>
  );
};

const styles = StyleSheet.create({frame: {borderRadius: 8}});
