import {type ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {addCommas, readableNum} from '../format/numbers';
import {Text, type TextProps} from '../text/Text';
import {OvColors, OvTextColor} from '../theme/colours';
import {type NamedValue} from './graph';
import {type Bands, type Domain} from './scales';

/** Letters in a chart grow with the phone's up to here, and the chart's height with them. */
const MOST_GROWTH = 1.5;

const ROOM_ABOVE = 40;
const ROOM_BELOW = 64;
const NAME_LENGTH = 78;
const TICK_HEIGHT = 16;

export const gridColour = '#dedede';

/** The upright measures of a chart: where its values stand. */
export function usePlot(designedHeight: number) {
  const {fontScale} = useWindowDimensions();
  const letters = Math.min(Math.max(fontScale, 1), MOST_GROWTH);
  const height = designedHeight * letters;
  const top = ROOM_ABOVE * letters;
  const bottom = height - ROOM_BELOW * letters;
  return {
    height,
    letters,
    /** The place of each value on an axis that shows the domain. */
    scaleOf:
      ({low, high}: Domain) =>
      (value: number) =>
        bottom - ((value - low) / (high - low)) * (bottom - top),
  };
}

export const ChartText = (props: TextProps) => (
  <Text maxFontSizeMultiplier={MOST_GROWTH} numberOfLines={1} {...props} />
);

/** Of an axis: what its numbers count. */
export const Unit = ({style, ...rest}: TextProps) => (
  <ChartText color={OvTextColor.BlackPrimary} style={[styles.unit, style]} {...rest} />
);

interface TickLabelsProps {
  domain: Domain;
  yOf: (value: number) => number;
  letters: number;
  left: number;
}

export const TickLabels = ({domain, yOf, letters, left}: TickLabelsProps) =>
  domain.ticks.map(tick => (
    <ChartText
      key={tick}
      style={[styles.tick, {left, top: yOf(tick) - (TICK_HEIGHT / 2) * letters}]}>
      {readableNum(tick, {decimal: 2})}
    </ChartText>
  ));

interface CategoryNamesProps {
  points: readonly NamedValue[];
  /** Only every so many are written. */
  offset: number | null | undefined;
  xOf: (name: string) => number;
  height: number;
  letters: number;
}

/** Slanted, so that long ones find room side by side. */
export const CategoryNames = ({points, offset, xOf, height, letters}: CategoryNamesProps) =>
  points.map(({name}, index) =>
    index % (offset || 1) === 0 ? (
      <ChartText
        key={index}
        style={[
          styles.name,
          {left: xOf(name), top: height - ROOM_BELOW * letters, width: NAME_LENGTH * letters},
        ]}>
        {name}
      </ChartText>
    ) : null,
  );

interface SpokenValuesProps {
  bands: Bands;
  series: {points: readonly NamedValue[]; legend?: string | null; unit?: string | null}[];
}

/** A screen reader goes from one category to the next, and hears what the chart shows of it. */
export const SpokenValues = ({bands, series}: SpokenValuesProps) =>
  bands.places.map(place => {
    const values = series.flatMap(({points, legend, unit}) =>
      points
        .filter(({name, value}) => name === place && value !== undefined)
        .map(({value}) => [legend, addCommas(value), unit].filter(Boolean).join(' ')),
    );
    return (
      <View
        key={place}
        accessible
        role="img"
        aria-label={`${place}: ${values.join(', ')}`}
        style={[styles.spoken, {left: bands.startOf(place), width: bands.width}]}
      />
    );
  });

/** What is seen of a chart; `SpokenValues` says the same. */
export const Drawing = ({children}: {children: ReactNode}) => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  unit: {position: 'absolute', width: 96, textAlign: 'center'},
  tick: {position: 'absolute', fontSize: 12, lineHeight: TICK_HEIGHT, color: OvColors.BlackLight},
  name: {
    position: 'absolute',
    fontSize: 10,
    lineHeight: TICK_HEIGHT,
    color: OvColors.BlackLight,
    transformOrigin: 'left',
    transform: [{rotate: '45deg'}],
  },
  spoken: {position: 'absolute', top: 0, bottom: 0},
});
