import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Ratings} from '@/ui/buttons';
import {DividerComponent} from '@/ui/display';
import {ThumbsDownIcon, ThumbsUpIcon} from '@/ui/icons';
import {TextArea} from '@/ui/inputs';
import {Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Given, kindOf, type TicketQuestionMapping} from './questions';

const ratings: Readonly<Record<Given, {word: string; colour: string} | undefined>> = {
  1: {word: 'Very poor', colour: OvColors.CoralDark},
  2: {word: 'Poor', colour: OvColors.PearlOrange},
  3: {word: 'Average', colour: OvColors.PearlOrange},
  4: {word: 'Good', colour: OvColors.Meadow},
  5: {word: 'Excellent', colour: OvColors.Meadow},
};

function RatingValue({stars}: {stars?: Given}) {
  const rating = ratings[stars ?? ''];
  return rating ? <Text color={rating.colour}>{rating.word}</Text> : null;
}

const thumbs = [
  {answer: 'Yes', Icon: ThumbsUpIcon, colour: '#27AC70', backgroundColor: '#E5F5ED'},
  {answer: 'No', Icon: ThumbsDownIcon, colour: '#FF6159', backgroundColor: '#FFECEB'},
];

interface FeedbackQuestionProps {
  mapping: TicketQuestionMapping;
  /** It is asked first, and largest. */
  isFirst: boolean;
  /** More stars are asked for below. */
  hasMoreStars: boolean;
  given?: Given;
  onGive: (given: Given) => void;
}

function Stars({
  statement,
  isFirst,
  hasMoreStars,
  given,
  onGive,
}: Omit<FeedbackQuestionProps, 'mapping'> & {statement: string}) {
  const stars = (
    <Row role="radiogroup" aria-label={statement} spacing={isFirst ? 8 : 2}>
      <Ratings
        size={isFirst ? 30 : 25}
        rating={Number(given ?? 0)}
        onRatingsSelected={count => onGive(String(count))}
      />
    </Row>
  );
  if (!isFirst) return <Line statement={statement}>{stars}</Line>;
  return (
    <View style={styles.first}>
      <Text style={styles.centred}>{statement}</Text>
      {stars}
      <RatingValue stars={given} />
      {hasMoreStars && (
        <>
          <DividerComponent />
          <Text style={styles.centred}>
            Please let us know your feedback on the below aspects as well
          </Text>
        </>
      )}
    </View>
  );
}

const Line = ({statement, children}: {statement: string; children: ReactNode}) => (
  <Row justify="flex-end" spacing={12} style={styles.line}>
    <Text style={styles.statement}>{statement}</Text>
    {children}
  </Row>
);

/** One question about the help that the seller got. */
export function FeedbackQuestion({mapping: {question}, ...rest}: FeedbackQuestionProps) {
  const {given, onGive} = rest;
  const statement = question?.statement ?? '';
  switch (question && kindOf(question)) {
    case 'stars':
      return <Stars {...rest} statement={statement} />;
    case 'thumbs':
      return (
        <Line statement={statement}>
          <Row role="radiogroup" aria-label={statement} spacing={8}>
            {thumbs.map(({answer, Icon, colour, backgroundColor}) => {
              const isChosen = given === answer;
              return (
                <Touchable
                  key={answer}
                  role="radio"
                  aria-label={answer}
                  aria-checked={isChosen}
                  hitSlop={2}
                  feedback="dim"
                  style={[
                    styles.thumb,
                    isChosen && {borderWidth: 1, borderColor: colour, backgroundColor},
                  ]}
                  onPress={() => onGive(answer)}>
                  <Icon color={isChosen ? colour : OvColors.Gray3} />
                </Touchable>
              );
            })}
          </Row>
        </Line>
      );
    case 'text':
      return (
        <View>
          <Text type={TextType.CAPTION} color={OvColors.Gray5}>
            {statement}
          </Text>
          <TextArea
            accessibilityLabel={statement}
            value={given ?? ''}
            style={styles.words}
            onChangeText={onGive}
          />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  first: {alignItems: 'center', gap: 12},
  centred: {textAlign: 'center'},
  line: {minHeight: 44},
  statement: {flex: 1, textAlign: 'right'},
  thumb: {width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
  words: {minHeight: 72},
});
