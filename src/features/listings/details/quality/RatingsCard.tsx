/*
 * Draws a product's rating and returns side by side, each with its number, an optional triangle
 * for the weekly change and an optional bar. Callers choose the base that stands for a full bar
 * and, for the listing's own figures, the colour; other figures fall back to a pale green.
 */
import {StyleSheet, View} from 'react-native';
import {Triangle} from '@/ui/display';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Figure} from './figures';

/** Of figures that are not the listing's own. */
const othersColour = 'rgba(39, 172, 112, 0.3)';

/**
 * A value may be a text instead of a number. It is then shown without unit, triangle or bar, even
 * if a change or base is given.
 */
interface MeasureProps {
  value: Figure;
  /** What would fill the bar; without it there is none. */
  base?: number;
  /** How it went since last week. */
  change?: 'better' | 'worse';
  colour?: string;
}

interface NamedMeasure extends MeasureProps {
  name: string;
  unit: string;
}

function Measure({name, unit, value, base = NaN, change, colour = othersColour}: NamedMeasure) {
  const isNumber = typeof value === 'number';
  // Full length is 100 layout units, not a share of the parent: 4.1 on a base of 4.3 gives about
  // 95. A missing base is NaN and a base of 0 gives NaN or Infinity; the finite check below then
  // leaves the bar out.
  const length = isNumber ? (value / base) * 100 : NaN;
  return (
    <Flex style={styles.measure}>
      <Text>{name}</Text>
      <Row spacing={12}>
        <Text color={OvColors.Black} fontWeight="bold">
          {isNumber ? value + unit : value}
        </Text>
        {isNumber && change && (
          <Triangle
            size={8}
            label={change === 'better' ? 'Better than last week' : 'Worse than last week'}
            color={change === 'better' ? OvColors.Green5 : OvColors.Red8}
          />
        )}
      </Row>
      {Number.isFinite(length) && (
        <View style={[styles.bar, {width: length, backgroundColor: colour}]} />
      )}
    </Flex>
  );
}

/**
 * Name and unit aren't asked for here: the card sets them after spreading the props, so a caller
 * can't change them.
 */
interface RatingsCardProps {
  rating: MeasureProps;
  returns: MeasureProps;
}

/** The two figures that make a product's quality, side by side. */
export const RatingsCard = ({rating, returns}: RatingsCardProps) => (
  <Row align="stretch" spacing={12}>
    <Measure {...rating} name="Customer Ratings" unit="/5" />
    <View style={styles.rule} />
    <Measure {...returns} name="Customer Returns" unit="%" />
  </Row>
);

const styles = StyleSheet.create({
  measure: {gap: 8},
  bar: {height: 8, borderRadius: 4},
  rule: {width: 1, marginVertical: 8, backgroundColor: OvColors.GrayBottomBorder},
});
