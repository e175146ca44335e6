/*
 * Draws the first series of the left axis as bars over a dashed grid, with tick labels, unit and
 * slanted category names. The points give both scales: their values the domain and so `yOf`, their
 * names the bands and so each bar's left edge. Everything seen stands inside `Drawing`, and
 * `SpokenValues` lays the same points over it for screen readers.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {G, Line, Rect, Svg} from 'react-native-svg';
import {Text} from '../text/Text';
import {GraphColor} from '../theme/colours';
import {type ChartGraph, pointsOf, valuesOf} from './graph';
import {CategoryNames, Drawing, gridColour, SpokenValues, TickLabels, Unit, usePlot} from './plot';
import {bandsOf, roomyDomain} from './scales';

interface BarChartProps {
  graph: ChartGraph;
  height: number;
}

/** A bar for each category. */
export function BarChart({graph: {yleft, x, description}, height: designedHeight}: BarChartProps) {
  // Measured from the window and not taken from the caller: on a window 400 wide the chart is 360
  // wide.
  const width = Math.round(useWindowDimensions().width * 0.9);
  const {height, letters, scaleOf} = usePlot(designedHeight);
  const series = (yleft?.charts ?? []).slice(0, 1);
  // A point without a value keeps its band and name. Its bar gets the height 0, and it is left out
  // of what is spoken.
  const points = pointsOf(series[0]);
  const domain = roomyDomain(valuesOf(series));
  const yOf = scaleOf(domain);
  // The room at the left holds the tick labels, so it grows with their letters.
  const start = 48 * letters;
  const end = width - 32;
  const bands = bandsOf(
    points.map(({name}) => name),
    start,
    end,
  );
  // The bands are made of these same names, so the lookup finds each one; the fallback satisfies
  // the type.
  const startOf = (name: string) => bands.startOf(name) ?? start;
  // The highest tick can lie below the domain's end: for a highest value of 47 the domain ends at
  // 70.5 and the last tick is 70. The upright axis and the unit are placed from that tick.
  const highestLine = yOf(domain.ticks.at(-1) ?? 0);

  return (
    <View style={styles.chart}>
      <View style={{width, height}}>
        <Drawing>
          <Svg width={width} height={height}>
            <G stroke={gridColour}>
              {domain.ticks.map(yOf).map(y => (
                <Line key={y} x1={start} x2={end} y1={y} y2={y} strokeDasharray="2 3" />
              ))}
              <Line x1={start} x2={start} y1={highestLine - 16} y2={yOf(domain.low) + 8} />
              <Line x1={start - 8} x2={end} y1={yOf(0)} y2={yOf(0)} />
            </G>
            {points.map(({name, value = 0}, index) => (
              <Rect
                key={index}
                x={startOf(name)}
                y={yOf(Math.max(value, 0))}
                width={bands.width}
                height={Math.abs(yOf(value) - yOf(0))}
                fill={GraphColor.barColorNormal}
              />
            ))}
          </Svg>
          <Unit style={{fontSize: 16, top: highestLine - 36 * letters}}>{yleft?.unit}</Unit>
          <TickLabels domain={domain} yOf={yOf} letters={letters} left={16} />
          <CategoryNames
            points={points}
            offset={x?.offset}
            xOf={name => startOf(name) + bands.width / 2}
            height={height}
            letters={letters}
          />
        </Drawing>
        <SpokenValues bands={bands} series={[{points, unit: yleft?.unit}]} />
      </View>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {alignItems: 'center'},
  description: {textAlign: 'center'},
});
