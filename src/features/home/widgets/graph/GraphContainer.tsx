import dayjs from 'dayjs';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {appLink, openURL} from '@/runtime/links';
import {Chips} from '@/ui/display';
import {addCommas, formatPeriod, readableNum, rupees} from '@/ui/format';
import {ChevronRight} from '@/ui/icons';
import {Column, PressableRow, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {useToday} from '@/ui/dates/useToday';
import {Widget} from '../../frame/Widget';
import {labels, reportClick} from '../../targets';
import {BarGraph} from './BarGraph';
import {ChangeValue} from './ChangeValue';
import {GET_GRAPH} from './requests';
import {type DaySales} from './requests.types';
import {compareWeeks, type Metric} from './weeks';

const metrics: {id: Metric; name: string; write: (total: number) => string}[] = [
  {id: 'gross_amount', name: 'Gross Revenue', write: rupees},
  {id: 'gross_units', name: 'Gross Units Sold', write: addCommas},
];

function openDetails() {
  openURL(appLink('growth/seller-insights'));
  reportClick(labels.GRAPH, {Graph_mode: 'Revenue, Units sold'});
}

/** What was sold on each day of the week, and how that compares with the week before. */
export function GraphContainer() {
  const [request] = useGQLQuery(GET_GRAPH);
  const days = request.data?.getHomepageGraphData?.data;
  const isFullWeek = days && days.length >= 7;
  const hasSales = days?.some(({gross_amount, gross_units}) => gross_amount || gross_units);
  return (
    <Widget
      dataLoaded={Boolean(isFullWeek && hasSales)}
      requests={[request]}
      skeleton={skeleton}
      style={styles.block}>
      <Week days={days ?? []} />
    </Widget>
  );
}

function Week({days}: {days: readonly DaySales[]}) {
  const [metric, setMetric] = useState(metrics[0]);
  const [{theme}] = useTheme();
  const today = useToday();
  const {latest, total, change} = compareWeeks(days, metric.id);
  const bars = latest.map(day => ({
    x: dayjs(day.timestamp).isSame(today, 'day') ? 'Today' : dayjs(day.timestamp).format('D'),
    y: day[metric.id] ?? 0,
  }));
  return (
    <>
      <Row wrap="wrap" style={styles.line}>
        {metrics.map(one => (
          <Chips
            key={one.id}
            label={one.name}
            variant="choice"
            selected={one === metric}
            onPress={() => setMetric(one)}
          />
        ))}
        <PressableRow spacing={4} touchableStyle={styles.details} onPress={openDetails}>
          <Text color={theme.input.primary}>Details</Text>
          <ChevronRight size={10} color={theme.input.primary} />
        </PressableRow>
      </Row>
      <Row wrap="wrap" justify="space-between" spacing={8} style={styles.line}>
        <Column>
          <Text type={TextType.TITLE} fontWeight="bold">
            {metric.write(total)}
          </Text>
          <Text color={theme.core.secondary}>
            {formatPeriod(latest[0].timestamp, latest.at(-1)?.timestamp)}
          </Text>
        </Column>
        <Column align="flex-end">
          <ChangeValue change={change} />
          <Text type={TextType.CAPTION} color={theme.core.secondary}>
            Previous 7 Days
          </Text>
        </Column>
      </Row>
      <BarGraph data={bars} formatYLabel={readableNum} />
    </>
  );
}

const skeleton = [
  {
    bars: [
      {width: 112, height: 32, radius: 16},
      {width: 132, height: 32, radius: 16},
    ],
  },
  {justify: 'space-between', bars: [{width: 120}, {width: 60}]},
  {
    bars: [
      {width: 48, height: 12},
      {width: 48, height: 12},
    ],
  },
  {
    justify: 'space-around',
    bars: [40, 80, 120, 60, 80, 50, 100].map(height => ({width: 6, height})),
  },
  {
    justify: 'space-around',
    bars: Array.from({length: 7}, () => ({width: 8, height: 8, radius: 4})),
  },
  {bars: []},
] as const;

const styles = StyleSheet.create({
  block: {paddingBottom: 16},
  line: {paddingHorizontal: 16, paddingVertical: 8},
  details: {marginLeft: 'auto'},
});
