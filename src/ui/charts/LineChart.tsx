/*
 * Draws the series of a left axis and an optional right one over shared categories. `readAxis`
 * turns each axis into a domain and styled lines, then `axes` adds where it stands and its own
 * `yOf`. From there on both axes go through the same drawing code, and their lines are joined for
 * the legends and the spoken values. The first left series alone decides which categories exist;
 * points of other series that name another category are not drawn.
 */
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {G, Line, Svg} from 'react-native-svg';
import {Text} from '../text/Text';
import {DrawnLine, Legend, lineColours, readAxis} from './chartLines';
import {type ChartGraph} from './graph';
import {CategoryNames, Drawing, gridColour, SpokenValues, TickLabels, Unit, usePlot} from './plot';
import {bandsOf} from './scales';

/**
 * Fifteen heights from 36 to 176, before they grow with the letters. They are decoration and do
 * not stand at the ticks.
 */
const BACKGROUND_LINES = Array.from({length: 15}, (_, index) => 36 + index * 10);

interface LineChartProps {
  graph: ChartGraph;
  width: number;
  height: number;
}

/** Lines over the same categories, some of them counted on an axis of their own at the right. */
export function LineChart({
  graph: {yleft, yright, x, description},
  width,
  height: designedHeight,
}: LineChartProps) {
  const {height, letters, scaleOf} = usePlot(designedHeight);
  // The same room is kept at both sides, since a right axis has labels, too.
  const start = 48 * letters;
  const end = width - start;
  // An offset of 0 also becomes 1: a remainder by 0 is NaN, and no point would get its mark.
  const offset = x?.offset || 1;

  const left = readAxis(yleft ?? {}, lineColours.left);
  // The count of left lines lets the marks carry on: after two lines at the left, the first at the
  // right takes the third mark.
  const right = yright && readAxis(yright, lineColours.right, left.lines.length);
  // Needs at least one left series, and a point in it for the axis below; `Chart` checks both
  // before it renders this.
  const categories = left.lines[0].points;
  const bands = bandsOf(
    categories.map(({name}) => name),
    start,
    end,
  );
  // The right axis stands just behind the last point of its first line, which may come before the
  // last category.
  const lastAtRight = right?.lines[0]?.points.at(-1)?.name ?? '';
  // With a width of 344, letters of 1 and three categories, the bands run from 48 to 296 in steps
  // of about 75. The first category begins at 70.5, so the left axis stands at 62.5; a right axis
  // whose line ends at the third stands at about 245. An absent right axis drops out in the
  // `flatMap`.
  const axes = [
    {...left, at: (bands.startOf(categories[0].name) ?? start) - 8, ticksAt: 16, unitAt: 0},
    right && {
      ...right,
      at: (bands.startOf(lastAtRight) ?? end) + 24,
      ticksAt: width - 32 * letters,
      unitAt: width - 96,
    },
  ].flatMap(axis => (axis ? {...axis, yOf: scaleOf(axis.domain)} : []));
  const lines = axes.flatMap(axis => axis.lines);
  // The zero of the left axis. The right one shares it as long as neither has values below 0,
  // because both domains then begin at 0 at the same height.
  const base = axes[0].yOf(0);

  return (
    <View style={styles.chart}>
      <View style={{width, height}}>
        <Drawing>
          <Svg width={width} height={height}>
            <G stroke={gridColour}>
              {BACKGROUND_LINES.map(y => (
                <Line
                  key={y}
                  x1={start}
                  x2={end}
                  y1={y * letters}
                  y2={y * letters}
                  strokeDasharray="1 8"
                />
              ))}
              <Line x1={start - 8} x2={end + 12} y1={base} y2={base} />
            </G>
            {axes.map(({at, lines, yOf}) => (
              <Fragment key={at}>
                <Line
                  x1={at}
                  x2={at}
                  y1={height - 60 * letters}
                  y2={20 * letters}
                  stroke="#e4e4e4"
                />
                {lines.map((line, index) => (
                  <DrawnLine key={index} {...line} xOf={bands.startOf} yOf={yOf} offset={offset} />
                ))}
              </Fragment>
            ))}
          </Svg>
          {axes.map(({at, unit, unitAt, ticksAt, domain, yOf}) => (
            <Fragment key={at}>
              <Unit style={{left: unitAt, top: 0}}>{unit}</Unit>
              <TickLabels domain={domain} yOf={yOf} letters={letters} left={ticksAt} />
            </Fragment>
          ))}
          <CategoryNames
            points={categories}
            offset={offset}
            xOf={name => bands.startOf(name) ?? start}
            height={height}
            letters={letters}
          />
        </Drawing>
        <SpokenValues bands={bands} series={lines} />
      </View>
      {x?.unit ? <Text style={styles.centred}>{x.unit}</Text> : null}
      <View style={styles.legends}>
        {lines.map((line, index) => (
          <Legend key={index} {...line} />
        ))}
      </View>
      {description ? <Text style={styles.centred}>{description}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {paddingVertical: 16},
  centred: {textAlign: 'center'},
  legends: {marginLeft: 44},
});
