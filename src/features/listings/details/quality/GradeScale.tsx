/*
 * Draws a strip with one box for each known grade, in the order in which LQS_GRADES lists them.
 * The box whose name equals the given grade is taller and has the full colour with white text, the
 * others the light colour with black text. The strip is announced as a single image with the grade
 * in its label.
 */
import {StyleSheet} from 'react-native';
import {LQS_GRADES} from '@/kits/listings';
import {Center, SideBySide} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** All grades side by side, the listing's own raised. */
export const GradeScale = ({grade}: {grade: string}) => (
  <SideBySide room={72} align="center" spacing={2} role="img" aria-label={`Quality: ${grade}`}>
    {Object.entries(LQS_GRADES).map(([name, look]) => {
      // The match is exact, capitals included; a grade that LQS_GRADES doesn't know leaves the
      // whole strip unraised.
      const isReached = name === grade;
      return (
        <Center
          key={name}
          style={[
            isReached ? styles.reached : styles.other,
            {backgroundColor: isReached ? look?.color : look?.lightColor},
          ]}>
          <Text
            type={TextType.SUBHEAD}
            numberOfLines={1}
            color={isReached ? OvColors.White : OvColors.Black}
            fontWeight="bold">
            {name}
          </Text>
        </Center>
      );
    })}
  </SideBySide>
);

const styles = StyleSheet.create({
  reached: {minHeight: 60, borderRadius: 12},
  other: {minHeight: 40, borderRadius: 6},
});
