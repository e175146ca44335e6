/*
 * Feeds fixed data to the Chart component, one sample for each entry of a table whose keys are the
 * titles. A helper turns plain numbers into labelled points, so an entry states little beyond what
 * sets its chart apart. The entries include negative bars, two axes, a ring and an unknown graph
 * type.
 */
import {useWindowDimensions} from 'react-native';
import {Chart} from '../../charts/Chart';
import {type ChartGraph, type ChartSeries} from '../../charts/graph';
import {Sample} from '../Sample';

const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
/**
 * Pairs each number with the name at the same index: 12, 47 becomes Monday 12 and Tuesday 47.
 * names must be as long as data, or the last labels are undefined.
 */
const series = (data: number[], more: ChartSeries = {}, names = days): ChartSeries => ({
  chart_data: data.map((value, index) => ({label: names[index], data: value})),
  ...more,
});

const samples: Record<string, ChartGraph> = {
  Bars: {
    graph_type: 'BAR',
    yleft: {unit: 'Units', charts: [series([12, 47, 31, 0, 22, 38, 41])]},
    description: 'Units sold last week',
  },
  'Bars below 0': {
    graph_type: 'BAR',
    yleft: {unit: 'Rupees', charts: [series([1200, -700, 2500, -1800, 900, 0, 300])]},
  },
  'Lines on two axes': {
    graph_type: 'LINE',
    yleft: {
      unit: 'Visits',
      charts: [
        series([1200, 1900, 1500, 2400, 2100, 2900, 3100], {legend: 'This week'}),
        series([900, 1100, 1600, 1500, 1900, 1700, 2000], {legend: 'Before', line_type: 'dotted'}),
      ],
    },
    yright: {
      unit: 'Orders',
      charts: [series([12, 15, 14, 22, 19, 30, 28], {legend: 'Orders', line_type: 'DOT_DASH'})],
    },
    x: {unit: 'Day'},
  },
  Ring: {
    graph_type: 'PIE',
    yleft: {
      unit: 'Percent',
      charts: [
        series([41.5, 27, 1.5, 18, 8, 4], {}, [
          'Size',
          'Quality',
          'Late',
          'Damaged',
          'Colour',
          'Other',
        ]),
      ],
    },
  },
  'A kind that the app does not know': {graph_type: 'MAP'},
};

export function ChartsPanel() {
  // The 24 taken off below is the padding of Sample, 12 on either side: a window 360 wide gives a
  // chart of 336.
  const {width} = useWindowDimensions();
  return Object.entries(samples).map(([title, graph]) => (
    <Sample key={title} title={title}>
      <Chart graph={graph} width={width - 24} height={250} />
    </Sample>
  ));
}
