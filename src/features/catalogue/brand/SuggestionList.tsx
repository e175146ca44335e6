import {ScrollView, StyleSheet} from 'react-native';
import {Loader} from '@/ui/display';
import {Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface SuggestionListProps {
  /** Missing while it loads. */
  list?: string[];
  onSelect: (brand: string) => void;
}

/** Brands that the marketplace knows, over the content below the field. */
export const SuggestionList = ({list, onSelect}: SuggestionListProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" aria-busy={!list} style={styles.panel}>
    {list?.map((brand, index) => (
      <Touchable
        key={brand}
        style={[styles.row, index > 0 && styles.divided]}
        onPress={() => onSelect(brand)}>
        <Text>{brand}</Text>
      </Touchable>
    ))}
    {list?.length === 0 ? <Text style={styles.row}>No Results Found</Text> : null}
    {list ? null : <Loader />}
  </ScrollView>
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 12,
    right: 12,
    maxHeight: 200,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: OvColors.Gray2,
    backgroundColor: OvColors.White,
    boxShadow: '0 2px 8px rgba(0,0,0,0.2)',
  },
  row: {minHeight: 44, padding: 12},
  divided: {borderTopWidth: 1, borderTopColor: OvColors.GrayBottomBorder},
});
