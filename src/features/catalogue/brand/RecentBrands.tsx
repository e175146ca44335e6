import {StyleSheet} from 'react-native';
import {Column, Row, slopFor, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface RecentBrandsProps {
  list: string[];
  onPress: (brand: string) => void;
}

export const RecentBrands = ({list, onPress}: RecentBrandsProps) => (
  <Column spacing={12}>
    <Text>Select from the brands you’ve recently used</Text>
    <Row wrap="wrap" spacing={8}>
      {list.map(brand => (
        <Touchable
          key={brand}
          hitSlop={{top: slopFor(36), bottom: slopFor(36)}}
          style={styles.chip}
          onPress={() => onPress(brand)}>
          <Text color={OvColors.Black}>{brand}</Text>
        </Touchable>
      ))}
    </Row>
  </Column>
);

const styles = StyleSheet.create({
  chip: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: OvColors.BlueLight,
    backgroundColor: OvColors.BlueMedium,
  },
});
