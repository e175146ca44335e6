import {StyleSheet, View} from 'react-native';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type TutorialStep} from '@/ui/tutorial';
import {AppDimens, OvColors} from '@/ui/theme';
import {type AppliedFilter, type QuickFilterChip} from '../model';
import {FilterSummary} from './FilterSummary';

interface FilterListHeaderProps {
  title: string;
  /** The list's own request: it shows the number of rows. */
  listingsListReq: {loading: boolean; error: unknown; data: {total?: number} | null};
  quickFilters: QuickFilterChip[];
  appliedFilters: AppliedFilter[];
  onShowFilters: () => void;
  onQuickFilterChange: (chip: QuickFilterChip) => void;
  filterTutorial?: TutorialStep;
}

/** What a filtered list is headed by: its title, how many rows it has, and its filters. */
export function FilterListHeader({
  title,
  listingsListReq: list,
  quickFilters,
  appliedFilters,
  onShowFilters,
  onQuickFilterChange,
  filterTutorial,
}: FilterListHeaderProps) {
  // What is held may still be the answer to what was asked before.
  const total = list.loading || list.error ? undefined : list.data?.total;
  return (
    <View style={styles.header}>
      <Row justify="flex-start" spacing={4} style={styles.title}>
        <Text fontWeight="bold" accessibilityLabel={`${title} listings`}>
          {title}
        </Text>
        <Text color={OvColors.Black}>{`(${total ?? '---'})`}</Text>
      </Row>
      <FilterSummary
        filters={quickFilters}
        appliedFilters={appliedFilters}
        onShowFilters={onShowFilters}
        onChange={onQuickFilterChange}
        tutorialStep={filterTutorial}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    backgroundColor: OvColors.White,
    borderBottomWidth: AppDimens.BorderWidth,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  title: {paddingTop: 12, paddingHorizontal: 12},
});
