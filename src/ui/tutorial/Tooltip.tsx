/*
 * Shows the sentence of a tour's step above the buttons that move through the tour or end it. It
 * keeps no state: which callbacks are present decides which buttons appear.
 */
import {StyleSheet, View} from 'react-native';
import {SimpleButton} from '../buttons/SimpleButton';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';

interface TooltipProps {
  text: string;
  /**
   * Ends the tour from any step, as "Skip" while there is a next one and as "Finish" on the last.
   */
  onStop(): void;
  /** Missing on the last step. */
  onNext?(): void;
  /** Missing on the first step. */
  onPrevious?(): void;
}

/**
 * A middle step has "Skip" on the left and "Previous" and "Next" on the right; a tour of one step
 * has just "Finish". On the last step an empty view takes the place of "Skip", since
 * `space-between` would otherwise move the remaining group to the left.
 */
export function Tooltip({text, onStop, onNext, onPrevious}: TooltipProps) {
  return (
    <View style={styles.box}>
      <Text accessibilityLiveRegion="polite">{text}</Text>
      <Row justify="space-between" style={styles.buttons}>
        {onNext ? <TourButton title="Skip" onPress={onStop} /> : <View />}
        <Row justify="flex-end">
          {onPrevious && <TourButton title="Previous" onPress={onPrevious} />}
          {onNext ? (
            <TourButton title="Next" onPress={onNext} />
          ) : (
            <TourButton title="Finish" onPress={onStop} />
          )}
        </Row>
      </Row>
    </View>
  );
}

const TourButton = (props: {title: string; onPress(): void}) => (
  <SimpleButton secondary transparent {...props} />
);

const styles = StyleSheet.create({
  box: {borderRadius: 8, padding: 8, backgroundColor: OvColors.White},
  buttons: {marginTop: 10},
});
