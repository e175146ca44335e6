import {StyleSheet} from 'react-native';
import {FilterChips} from '@/ui/display';

interface ItemChipsProps {
  count: number;
  chosen: number;
  onChoose: (index: number) => void;
}

/** Leads from one item of a shipment to the others; none where there is only one. */
export const ItemChips = ({count, chosen, onChoose}: ItemChipsProps) =>
  count > 1 && (
    <FilterChips
      filterChips={{
        items: Array.from({length: count}, (_, index) => ({
          label: `Item ${index + 1}`,
          selected: index === chosen,
          data: {},
        })),
      }}
      onChipPress={({index}) => onChoose(index)}
      style={styles.chips}
    />
  );

const styles = StyleSheet.create({chips: {paddingHorizontal: 0}});
