import dayjs from 'dayjs';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {appLink, openURL} from '@/runtime/links';
import {Chips, Skeleton} from '@/ui/display';
import {addCommas, formatPeriod, readableNum, rupees} from '@/ui/format';
import {ChevronRight} from '@/ui/icons';
import {Column, PressableRow, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {useToday} from '../../frame/useToday';
import {homepageTracker, labels} from '../../targets';
import {BarGraph} from './BarGraph';
import {ChangeValue} from './ChangeValue';
import {GET_GRAPH} from './requests';
import {compareWeeks, type Metric} from './weeks';

const metrics: {id: Metric; name: string; write: (total: number) => string}[] = [
  {id: 'gross_amount', name: 'Gross Revenue', write: rupees},
  {id: 'gross_units', name: 'Gross Units Sold', write: addCommas},
];

function openDetails() {
  openURL(appLink('growth/seller-insights'));
  homepageTracker.target('', labels.GRAPH, {Graph_mode: 'Revenue, Units sold'}).click();
}

/** What was sold on each day of the week, and how that compares with the week before. */
export function GraphContainer() {
  const [{widgetParsedData: days, loading}] = useGetWidgetData({
    query: GET_GRAPH,
    params: {},
    parser: answer => answer.getHomepageGraphData?.data,
  });
  const [metric, setMetric] = useState(metrics[0]);
  const [{theme, style}] = useTheme(styles);
  const today = useToday();

  if (loading) return <Skeleton rows={skeleton} style={style.block} />;
  const hasSales = days?.some(({gross_amount, gross_units}) => gross_amount || gross_units);
  if (!days || !hasSales || days.length < 7) return null;

  const {latest, total, change} = compareWeeks(days, metric.id);
  const bars = latest.map(day => ({
    x: dayjs(day.timestamp).isSame(today, 'day') ? 'Today' : dayjs(day.timestamp).format('D'),
    y: day[metric.id] ?? 0,
  }));
  return (
    <Column style={style.block}>
      <Row wrap="wrap" style={style.line}>
        {metrics.map(one => (
          <Chips
            key={one.id}
            label={one.name}
            variant="choice"
            selected={one === metric}
            onPress={() => setMetric(one)}
          />
        ))}
        <PressableRow spacing={4} touchableStyle={style.details} onPress={openDetails}>
          <Text color={theme.input.primary}>Details</Text>
          <ChevronRight size={10} color={theme.input.primary} />
        </PressableRow>
      </Row>
      <Row justify="space-between" style={style.line}>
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
    </Column>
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

const styles = ({container}: Theme) =>
  StyleSheet.create({
    block: {marginBottom: 8, paddingBottom: 16, backgroundColor: container.lightBackground},
    line: {paddingHorizontal: 16, paddingVertical: 8},
    details: {marginLeft: 'auto'},
  });
