import {ScrollView, StyleSheet} from 'react-native';
import {Chips} from '@/ui/display';
import {Row} from '@/ui/layout';
import {withTutorialView} from '@/ui/tutorial';
import {type AppliedFilter, type QuickFilterChip} from '../model';
import {FilterIconWithMarker} from './FilterIcon';

interface FilterSummaryProps {
  /** The filters to switch at a touch. */
  filters?: QuickFilterChip[];
  appliedFilters: AppliedFilter[];
  onShowFilters: () => void;
  onChange: (chip: QuickFilterChip) => void;
}

/** The way to the panel, marked while filters are at work, and the most used filters beside it. */
function Summary({filters = [], appliedFilters, onShowFilters, onChange}: FilterSummaryProps) {
  const isFiltered = appliedFilters.length > 0 || filters.some(({selected}) => selected);
  return (
    <Row>
      <FilterIconWithMarker showMarker={isFiltered} onPress={onShowFilters} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}>
        {filters.map(chip => (
          <Chips
            key={chip.id}
            label={chip.name}
            selected={chip.selected}
            aria-pressed={chip.selected}
            hitSlop={6}
            onPress={() => onChange(chip)}
          />
        ))}
      </ScrollView>
    </Row>
  );
}
Summary.displayName = 'FilterSummary';

export const FilterSummary = withTutorialView(Summary);

const styles = StyleSheet.create({chips: {alignItems: 'center', paddingVertical: 6}});
