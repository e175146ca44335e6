/*
 * Turns a rating, given with stars or with faces, into an answer with one option id. The order of
 * the options carries the meaning: rating n stands for the nth option, both when the rating is
 * read from the answer and when a press is reported. createRating joins a scale with the headers
 * and hints for the reason, which is asked for below the scale only if the question's answer type
 * takes a text. The answer stays with the parent, so a scale shows what comes back in the props.
 */
import {type ComponentType} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {Ratings} from '@/ui/buttons';
import {ImageIcon} from '@/ui/icons';
import {Column, PressableRow, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {picture} from '../picture';
import {type AnswerWidgetProps} from './AnswerWidgetProps';
import {CommentBox} from './CommentBox';

interface ScaleProps {
  /** From 1 to 5, or 0 before the seller has chosen. */
  rating: number;
  onRate: (rating: number) => void;
}

function Stars({rating, onRate}: ScaleProps) {
  // On a width of 320 a star gets 320 / 5 - 8 = 56; from 340 on, the cap of 60 holds.
  const {width} = useWindowDimensions();
  // The five of them have to fit beside each other on a small phone, too.
  const size = Math.min(60, width / 5 - 8);
  return (
    <Row justify="space-between" role="radiogroup">
      <Ratings size={size} rating={rating} onRatingsSelected={onRate} />
    </Row>
  );
}

/**
 * The place in this list is the rating: the first face gives 1 and the last gives 5, so moving an
 * entry changes what is sent.
 */
const faces = [
  {label: 'Very bad', file: 'angry_rating.svg'},
  {label: 'Bad', file: 'poor_rating.svg'},
  {label: 'Average', file: 'middle_rating.svg'},
  {label: 'Good', file: 'average_smile.svg'},
  {label: 'Very good', file: 'smile_rating.svg'},
];

const Faces = ({rating, onRate}: ScaleProps) => (
  <Row justify="center" spacing={12} role="radiogroup">
    {faces.map(({label, file}, index) => (
      <PressableRow
        key={file}
        role="radio"
        aria-label={label}
        aria-checked={rating === index + 1}
        justify="center"
        style={[styles.face, rating === index + 1 && styles.chosenFace]}
        onPress={() => onRate(index + 1)}>
        <ImageIcon source={picture(file)} width={42} height={42} />
      </PressableRow>
    ))}
  </Row>
);

interface FollowUp {
  header: string;
  /** The hint in the text box. */
  content: string;
}

/** Asks for a rating and then, by the rating, for its reason. */
function createRating(name: string, Scale: ComponentType<ScaleProps>, followUps: FollowUp[]) {
  function Rating({question, answer, onAnswer}: AnswerWidgetProps) {
    const options = question.options ?? [];
    // findIndex gives -1 for no match, so an unanswered question comes out as 0, and the third
    // option as 3.
    const rating = options.findIndex(({id}) => id === answer.optionIds?.[0]) + 1;
    const asksForReason = question.answerType?.toUpperCase() === 'SINGLEWITHTEXT';
    // A rating of 0 looks up index -1 and finds undefined, so no text box shows. The same goes for
    // ratings past the end of followUps, such as 3 stars where there are only two entries.
    const followUp = asksForReason && followUps[rating - 1];

    const rate = (rating: number) => {
      // Steps without an option are ignored: with three options, a press on 4 reports nothing.
      const option = options[rating - 1];
      // The new answer carries no text, so a reason typed for the former rating is dropped.
      if (option) onAnswer({optionIds: [option.id]});
    };

    return (
      <Column spacing={16}>
        <Scale rating={rating} onRate={rate} />
        {followUp && (
          <Column spacing={8}>
            <Text>{followUp.header}</Text>
            <CommentBox
              placeholder={followUp.content}
              value={answer.text}
              onChangeText={text => onAnswer({...answer, text})}
            />
          </Column>
        )}
      </Column>
    );
  }
  // The inner function has the same name for each scale; without this, React's messages could not
  // tell the widgets apart.
  Rating.displayName = name;
  return Rating;
}

const badStars = {
  header: 'Uh oh! You’ve had a bad experience',
  content: 'How can we fix it?',
};
const badFace = {
  header: "Uh Oh! You've had a bad experience",
  content: 'How can we fix it?',
};

export const StarRating = createRating('StarRating', Stars, [badStars, badStars]);

export const SmileyRating = createRating('SmileyRating', Faces, [
  badFace,
  badFace,
  {
    header: 'Okay, you had an average experience ',
    content: 'Please share your suggestions and areas of improvement',
  },
  {
    header: 'Nice to know that you had a good experience ',
    content: 'What could we have done better for you to rate us 5?',
  },
  {
    header: 'Super! Glad that you loved it',
    content: 'Can you share what impressed you?',
  },
]);

const styles = StyleSheet.create({
  face: {width: 50, height: 50, borderRadius: 25, borderWidth: 2, borderColor: 'transparent'},
  chosenFace: {borderColor: OvColors.Blue},
});
