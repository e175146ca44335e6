/*
 * Picks the component for the graph's type and hands it the graph and the size. A type without an
 * entry, or a first left series without points, gives a short message instead.
 */
import {type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {BarChart} from './BarChart';
import {type ChartGraph, pointsOf} from './graph';
import {LineChart} from './LineChart';
import {PieChart} from './PieChart';

interface ChartProps {
  graph: ChartGraph;
  width: number;
  height: number;
}

const kinds: Record<string, ComponentType<ChartProps> | undefined> = {
  LINE: LineChart,
  BAR: BarChart,
  PIE: PieChart,
};

/** Draws what the server describes. */
export function Chart({graph, ...size}: ChartProps) {
  const Kind = kinds[graph.graph_type ?? ''];
  // `LineChart` reads the first left series and its first point unchecked, so this test must come
  // before it. Points count even when their values are missing.
  const hasPoints = pointsOf(graph.yleft?.charts?.[0]).length > 0;
  return Kind && hasPoints ? (
    <Kind graph={graph} {...size} />
  ) : (
    <View style={styles.missing}>
      <Text color={OvColors.BlackLight}>Chart not available</Text>
    </View>
  );
}

const styles = StyleSheet.create({missing: {margin: 16, alignItems: 'center'}});
