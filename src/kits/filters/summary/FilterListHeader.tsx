import {type ReactNode} from 'react';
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
  /** At the end of the title's line. */
  children?: ReactNode;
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
  children,
}: FilterListHeaderProps) {
  // What is held may still be the answer to what was asked before.
  const total = list.loading || list.error ? undefined : list.data?.total;
  return (
    <View style={styles.header}>
      <Row justify="space-between" style={styles.title}>
        <Row spacing={4} style={styles.words}>
          <Text
            role="heading"
            fontWeight="bold"
            style={styles.words}
            accessibilityLabel={/listings/i.test(title) ? title : `${title} listings`}>
            {title}
          </Text>
          <Text color={OvColors.Black}>{`(${total ?? '---'})`}</Text>
        </Row>
        {children}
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
  // A long title goes on in a second line, and leaves room for what stands beside it.
  words: {flexShrink: 1},
});
