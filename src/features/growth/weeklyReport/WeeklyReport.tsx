import {type Dayjs} from 'dayjs';
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {useToday} from '@/ui/dates/useToday';
import {Failure} from '@/ui/display';
import {formatPeriod} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette as palette, OvColors} from '@/ui/theme';
import {reportStyles} from './reportStyles';
import {GET_WEEKLY_REPORT} from './requests';
import {WeeklyReportList} from './WeeklyReportList';

/** Weeks begin on Sunday. */
export const getThisWeekDateRange = (today: Dayjs) => formatPeriod(today.startOf('week'), today);

/** How the shop does this week. */
export function WeeklyReport() {
  const [{data, loading, error}, {fetch}] = useGQLQuery(GET_WEEKLY_REPORT);
  const cards = data?.metrics_ztJbp?.cards;
  const content = (): ReactNode => {
    if (data) return <WeeklyReportList figures={cards?.data ?? []} />;
    if (loading) return <WeeklyReportLoader />;
    return (
      <Failure
        message={error?.message || undefined}
        onRetry={fetch}
        style={[reportStyles.card, styles.placeholder]}
      />
    );
  };
  return (
    <Column spacing={12} style={styles.report}>
      <Text type={TextType.SUBHEAD} fontWeight="bold" role="heading">
        This week so far
      </Text>
      <Text type={TextType.CAPTION} color={palette.BLACK_MED}>
        ({getThisWeekDateRange(useToday())}
        {cards?.last_refreshed ? (
          <Text type={TextType.CAPTION} fontWeight="bold" style={styles.refreshed}>
            . {cards.last_refreshed}
          </Text>
        ) : null}
        )
      </Text>
      {content()}
    </Column>
  );
}

const WeeklyReportLoader = () => (
  <Row aria-busy style={styles.loader}>
    <View style={[reportStyles.card, styles.placeholder, styles.half]} />
    <View style={[reportStyles.card, styles.placeholder, styles.half]} />
  </Row>
);

const styles = StyleSheet.create({
  report: {paddingHorizontal: 12},
  refreshed: {fontStyle: 'italic'},
  // The button that unfolds the report stands beside it.
  loader: {paddingRight: 56},
  half: {flex: 1},
  placeholder: {minHeight: 80, backgroundColor: OvColors.Gray1},
});
