import {StyleSheet} from 'react-native';
import {counted} from '@/ui/format';
import {ChevronRightIcon} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface QuestionStepsProps {
  /** From 0. */
  position: number;
  count: number;
  /** Missing: there is none before. */
  onPrevious?: () => void;
  onNext?: () => void;
}

const colourOf = (press?: () => void) => (press ? OvColors.Blue : OvColors.Gray3);

/** Which question is shown, and the way to its neighbours. */
export const QuestionSteps = ({position, count, onPrevious, onNext}: QuestionStepsProps) => (
  <Row justify="space-between">
    <Touchable
      aria-label="Previous question"
      disabled={!onPrevious}
      onPress={onPrevious}
      style={styles.arrow}>
      <ChevronRightIcon color={colourOf(onPrevious)} style={styles.back} />
    </Touchable>
    <Text>{`${position + 1}/${counted(count, 'question')}`}</Text>
    <Touchable aria-label="Next question" disabled={!onNext} onPress={onNext} style={styles.arrow}>
      <ChevronRightIcon color={colourOf(onNext)} />
    </Touchable>
  </Row>
);

const styles = StyleSheet.create({
  back: {transform: [{rotate: '180deg'}]},
  arrow: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
