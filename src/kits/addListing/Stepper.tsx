/*
 * Draws the steps to a new listing side by side and marks how far the seller has come. The caller
 * builds the steps with getSteps from what is chosen so far and hands them to Stepper with the
 * index of the current one. Nothing is remembered here: progress follows from comparing each index
 * with the selected one.
 */
import {StyleSheet, View} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';
import {capitalizeSnakeCase} from '@/ui/format';
import {CheckCircle} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Larger letters would break the words of steps that stand side by side. */
const MOST_GROWTH = 1.5;

/**
 * The title also serves as the React key, so no two steps of one strip may share it.
 */
interface Step {
  title: string;
  /** What was chosen in it. */
  subTitle?: string;
}

/** The steps to a new listing. */
export const getSteps = ({vertical, brand}: {vertical?: string; brand?: string} = {}): Step[] => [
  {title: 'Select vertical', subTitle: capitalizeSnakeCase(vertical)},
  {title: 'Select brand', subTitle: brand},
  {title: 'Product info'},
];

/**
 * Stands for the current step and those after it. Both shapes take their stroke from the Svg
 * around them.
 */
const CheckCircleOutline = () => (
  <Svg width={16} height={16} fill="none" stroke={OvColors.Gray4} strokeWidth={1.5}>
    <Path d="M10.75 6.5 7.083 10 5.25 8.25" strokeLinecap="round" strokeLinejoin="round" />
    <Circle cx={8} cy={8} r={6} />
  </Svg>
);

/** How far the seller is on the way to a new listing. */
export const Stepper = ({steps, selectedIndex}: {steps: Step[]; selectedIndex: number}) => (
  <Row justify="space-between" align="flex-start" style={styles.strip}>
    {steps.map(({title, subTitle}, index) => {
      // With selectedIndex 1, step 0 is done and shows its choice, step 1 is bold with a mark
      // below, and step 2 has the outline and an empty caption. An index equal to the number of
      // steps shows them all as done.
      const isSelected = index === selectedIndex;
      return (
        <Row
          key={title}
          align="flex-start"
          aria-current={isSelected ? 'step' : undefined}
          style={styles.step}>
          <View style={styles.icon}>
            {index < selectedIndex ? (
              <CheckCircle size={16} aria-label="Done" />
            ) : (
              <CheckCircleOutline />
            )}
          </View>
          <Column style={styles.step}>
            <Text
              maxFontSizeMultiplier={MOST_GROWTH}
              color={OvColors.Black}
              fontWeight={isSelected ? 'bold' : 'normal'}>
              {title}
            </Text>
            {isSelected ? (
              <View style={styles.mark} />
            ) : (
              <Text
                maxFontSizeMultiplier={MOST_GROWTH}
                type={TextType.CAPTION}
                numberOfLines={1}
                style={styles.choice}>
                {subTitle}
              </Text>
            )}
          </Column>
        </Row>
      );
    })}
  </Row>
);

/**
 * The mark is an empty box with only its top border drawn. It takes the place of the caption, so
 * the current step does not show its subTitle.
 */
const styles = StyleSheet.create({
  strip: {paddingTop: 8, paddingHorizontal: 12, backgroundColor: OvColors.White},
  icon: {marginTop: 4, marginRight: 4},
  step: {flexShrink: 1},
  mark: {width: 20, height: 16, marginTop: 6, borderTopWidth: 2, borderColor: OvColors.OrangeLight},
  /** No wider than a title. */
  choice: {maxWidth: 88},
});
