import {StyleSheet, View} from 'react-native';
import {ticksBetween} from '@/ui/charts/scales';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';

interface BarGraphProps {
  data: readonly {x: string; y: number}[];
  formatYLabel: (value: number) => string;
}

const PLOT_HEIGHT = 155;
const ROOM_ABOVE = 20;
const ROOM_BELOW = 25;
const ROOM_BEFORE = 45;
const LABEL_HEIGHT = 16;

/** A bar for each value, before lines at round numbers. */
export function BarGraph({data, formatYLabel}: BarGraphProps) {
  const [{style}] = useTheme(styles);
  // Up to 5 and no less, so that pieces are counted in whole ones.
  const highest = Math.max(5, ...data.map(({y}) => y));
  // As far as the first line above the highest bar, which half as much again always has.
  const ticks = ticksBetween(0, 1.5 * highest).filter(
    (_tick, index, all) => index === 0 || all[index - 1] <= highest,
  );
  const top = ticks.at(-1) ?? highest;
  const heightOf = (value: number) => (value / top) * PLOT_HEIGHT;
  return (
    <View style={style.graph}>
      {ticks.map(tick => (
        <Row
          key={tick}
          spacing={9}
          style={[style.tick, {bottom: ROOM_BELOW + heightOf(tick) - LABEL_HEIGHT / 2}]}>
          <Text maxFontSizeMultiplier={1} style={[style.label, style.tickLabel]}>
            {formatYLabel(tick)}
          </Text>
          <View style={style.line} />
        </Row>
      ))}
      <Row align="flex-end" style={style.bars}>
        {data.map(({x, y}) => (
          <Column key={x} flex={1} align="center">
            <View style={[style.bar, {height: heightOf(y)}]} />
            <Text
              aria-label={`${x}: ${formatYLabel(y)}`}
              maxFontSizeMultiplier={1}
              numberOfLines={1}
              style={[style.label, style.barLabel]}>
              {x}
            </Text>
          </Column>
        ))}
      </Row>
    </View>
  );
}

const styles = ({border, core}: Theme) =>
  StyleSheet.create({
    graph: {height: ROOM_ABOVE + PLOT_HEIGHT + ROOM_BELOW, paddingRight: 15},
    label: {fontSize: 12, lineHeight: LABEL_HEIGHT, color: '#000000'},
    tick: {position: 'absolute', left: 0, right: 15},
    tickLabel: {width: ROOM_BEFORE - 9, textAlign: 'right'},
    line: {flex: 1, height: 1, backgroundColor: border.viewContainerBorder},
    bars: {flex: 1, marginLeft: ROOM_BEFORE},
    bar: {width: 6, borderRadius: 4, backgroundColor: core.primary},
    barLabel: {height: ROOM_BELOW, paddingTop: 8},
  });
