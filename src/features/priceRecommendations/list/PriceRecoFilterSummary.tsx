import {StyleSheet, View} from 'react-native';
import {FilterIconWithMarker} from '@/kits/filters';
import {ChipsFilter} from '@/ui/display';
import {Flex, Row} from '@/ui/layout';
import {Select} from '@/ui/select';
import {AppDimens, OvColors} from '@/ui/theme';

interface Choice {
  id: string;
  label: string;
}

interface PriceRecoFilterSummaryProps {
  strategies: (Choice & {selected: boolean})[];
  onChange: (strategy: Choice) => void;
  /** Only some strategies have them. */
  valueTags: {buckets: Choice[]; selectedTag: Choice};
  onValueTagSelect: (tag: Choice) => void;
  isFiltered: boolean;
  onShowFilters: () => void;
}

/** What the list shows: the way to the panel, the pricing strategy, and the value tags where it has some. */
export const PriceRecoFilterSummary = ({
  strategies,
  onChange,
  valueTags: {buckets, selectedTag},
  onValueTagSelect,
  isFiltered,
  onShowFilters,
}: PriceRecoFilterSummaryProps) => (
  <View style={styles.head}>
    <Row>
      <FilterIconWithMarker showMarker={isFiltered} onPress={onShowFilters} />
      <Flex style={styles.chips}>
        <ChipsFilter
          variant="choice"
          followsChoice
          options={strategies}
          style={styles.row}
          onChange={onChange}
        />
      </Flex>
    </Row>
    {buckets.length > 0 && (
      <Select<Choice, 'SINGLE_STRICT'>
        title="Select Value Tag"
        selectionType="SINGLE_STRICT"
        options={buckets}
        value={selectedTag}
        style={styles.select}
        onChange={chosen => chosen && onValueTagSelect(chosen)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  head: {
    backgroundColor: OvColors.White,
    borderBottomWidth: AppDimens.BorderWidth,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  // Chips scroll in what the icon leaves them.
  chips: {minWidth: 0},
  row: {paddingHorizontal: 0, paddingVertical: 8},
  select: {margin: 12, marginTop: 0},
});
