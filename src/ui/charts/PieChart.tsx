/*
 * Draws the first left series as a ring with a legend below. Points become coloured slices, and
 * those above 0 become sectors with a path and a direction from the centre. That direction places
 * both the leader line, drawn in the SVG, and the value at its end, which is a text laid over the
 * SVG. The legend lists all slices, also those without a sector.
 */
import {arc, pie} from 'd3-shape';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {G, Line, Path, Svg} from 'react-native-svg';
import {round} from '../format/numbers';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {GlobalColors, OvColors} from '../theme/colours';
import {type ChartGraph, pointsOf} from './graph';
import {ChartText, Drawing} from './plot';

/**
 * Used in turn, so a sixth slice has the colour of the first.
 */
const colours = ['#EF476F', '#DD9B1A', '#0085A3', '#06D6A0', '#073B4C'];
/** Smaller slices have no room for their value. */
const LEAST_WRITTEN = 2;
/**
 * How far the line to a value reaches out from the ring.
 */
const LEADER = 10;

interface PieChartProps {
  graph: ChartGraph;
  width: number;
  height: number;
}

/** A ring of shares, the largest first. */
export function PieChart({graph: {yleft}, width, height}: PieChartProps) {
  // Colours are given out before the empty slices are dropped, so that ring and legend agree.
  const slices = pointsOf(yleft?.charts?.[0]).map(({name, value = 0}, index) => ({
    name,
    value,
    colour: colours[index % colours.length],
  }));
  // Leaves room around the ring for lines and values: at 344 by 250 the radius is about 92.6, of
  // the 125 from the centre to the upper edge.
  const outer = Math.min(width, height) / 2.7;
  const shapeOf = arc<{startAngle: number; endAngle: number; padAngle: number}>()
    .innerRadius(outer / 1.5)
    .outerRadius(outer)
    .cornerRadius(1);
  // Angles are shares of the sum, so the ring closes even if the values don't add up to 100.
  // Slices of 0 are taken out first because each would still use up a gap of 0.032 radians. The
  // layout gives angles by falling value but returns the sectors in the order of the data.
  const sectors = pie<(typeof slices)[number]>()
    .value(({value}) => value)
    .padAngle(0.032)(slices.filter(({value}) => value > 0))
    .map(({data, ...angles}) => {
      // Angles start at twelve o'clock and run clockwise, while y grows downwards, hence sine for
      // x and minus cosine for y. A sector from 0 to π has its middle at π/2, which points
      // straight right: x is 1 and y is 0.
      const middle = (angles.startAngle + angles.endAngle) / 2;
      return {
        ...data,
        shape: shapeOf(angles) ?? undefined,
        x: Math.sin(middle),
        y: -Math.cos(middle),
      };
    });
  // Lines and numbers both come from this list, so neither appears without the other. A slice of
  // 1.5 has its sector and legend entry only.
  const written = sectors.filter(({value}) => value >= LEAST_WRITTEN);

  return (
    <View style={styles.chart}>
      <View style={{width, height}}>
        <Drawing>
          <Svg width={width} height={height}>
            <G transform={`translate(${width / 2} ${height / 2})`}>
              {sectors.map(({shape, colour}, index) => (
                <Path key={index} d={shape} fill={colour} stroke={colour} />
              ))}
              {written.map(({x, y}, index) => (
                <Line
                  key={index}
                  x1={outer * x}
                  y1={outer * y}
                  x2={(outer + LEADER) * x}
                  y2={(outer + LEADER) * y}
                  stroke="#888"
                />
              ))}
            </G>
          </Svg>
          {written.map(({x, y, value}, index) => {
            // The texts stand outside the translated group, so the centre is added here. At 344 by
            // 250, a slice that points straight right has its value begin at about 172 + 102.6 =
            // 274.6.
            const fromLeft = width / 2 + (outer + LEADER) * x;
            const fromTop = height / 2 + (outer + LEADER) * y;
            // The corner nearest to the ring stands at the end of the line.
            const place: ViewStyle = {
              ...(x >= 0 ? {left: fromLeft} : {right: width - fromLeft}),
              ...(y >= 0 ? {top: fromTop} : {bottom: height - fromTop}),
            };
            return (
              <ChartText key={index} style={[styles.value, place]}>
                {round(value)}
              </ChartText>
            );
          })}
          <ChartText style={styles.unit}>{yleft?.unit}</ChartText>
        </Drawing>
      </View>
      <Row wrap="wrap" justify="flex-start" style={styles.legend}>
        {slices.map(({name, value, colour}, index) => (
          <Row key={index} spacing={4}>
            <View style={[styles.swatch, {backgroundColor: colour}]} />
            <Text type={TextType.CAPTION}>{`${name} (${round(value)}%)`}</Text>
          </Row>
        ))}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {backgroundColor: OvColors.White, paddingBottom: 16},
  value: {position: 'absolute', fontSize: 10, lineHeight: 12, color: GlobalColors.DarkTextColor},
  unit: {position: 'absolute', top: 16, right: 16, fontSize: 10, lineHeight: 12},
  legend: {columnGap: 12, rowGap: 4, paddingHorizontal: 16},
  swatch: {width: 8, height: 8},
});
