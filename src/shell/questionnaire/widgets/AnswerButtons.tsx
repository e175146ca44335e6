/*
 * Shows the options of a question as a wrapping row of rounded buttons and marks the chosen one. A
 * press reports the option's id through onAnswer at once. Nothing is held here, so the mark moves
 * only when the parent hands the new answer back in the props.
 */
import {StyleSheet} from 'react-native';
import {PressableRow, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {orvantaPalette, type Theme, useTheme} from '@/ui/theme';
import {type AnswerWidgetProps} from './AnswerWidgetProps';

/** One button an answer. */
export function AnswerButtons({question, answer, onAnswer}: AnswerWidgetProps) {
  const [{theme, style}] = useTheme(styles);
  return (
    <Row wrap="wrap" spacing={8} role="radiogroup">
      {question.options?.map(({id, statement}) => {
        // Only the first id counts. Before there is an answer, optionIds is missing and the
        // comparison is with undefined, so no button is marked.
        const isChosen = answer.optionIds?.[0] === id;
        return (
          <PressableRow
            key={id}
            role="radio"
            aria-checked={isChosen}
            touchableStyle={style.place}
            style={[style.button, isChosen && style.chosen]}
            onPress={() => onAnswer({optionIds: [id]})}>
            <Text fontWeight="bold" color={theme.core.primary} style={style.words}>
              {statement}
            </Text>
          </PressableRow>
        );
      })}
    </Row>
  );
}

const styles = ({core, container}: Theme) =>
  StyleSheet.create({
    place: {maxWidth: '100%'},
    words: {flexShrink: 1},
    button: {
      paddingHorizontal: 16,
      paddingVertical: 8,
      borderWidth: 1,
      borderColor: core.border,
      borderRadius: 24,
      backgroundColor: container.lightBackground,
    },
    chosen: {backgroundColor: orvantaPalette.BLUE_LIGHT, borderColor: core.primary},
  });
