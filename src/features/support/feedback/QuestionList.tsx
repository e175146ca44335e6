import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {FeedbackQuestion} from './FeedbackQuestion';
import {type Given, inSequence, kindOf, toAnswer, type TicketQuestionMapping} from './questions';

/** By the place of the question. */
export type GivenAnswers = Readonly<Record<number, Given | undefined>>;

interface QuestionListProps {
  mappings: readonly TicketQuestionMapping[];
  given: GivenAnswers;
  onGive: (given: GivenAnswers) => void;
  onSubmit: (answerMappings: object[]) => void;
  isSending: boolean;
}

/** The questions, and the button that sends what was given once nothing needed is missing. */
export function QuestionList({mappings, given, onGive, onSubmit, isSending}: QuestionListProps) {
  const questions = inSequence(mappings);

  const isMissing = ({optional, question}: TicketQuestionMapping, index: number) =>
    !optional && !!question && !!kindOf(question) && !given[index];
  const starQuestions = questions.filter(({question}) => question?.optionType === 'STAR');

  const submit = () =>
    onSubmit(
      questions.map(({question}, index) => {
        const answer = question && given[index] && toAnswer(question, given[index]);
        return {questionId: question?.id, ...(answer || {})};
      }),
    );
  return (
    <Column spacing={16}>
      {questions.map((mapping, index) => (
        <FeedbackQuestion
          key={index}
          mapping={mapping}
          isFirst={index === 0}
          hasMoreStars={starQuestions.length > 1}
          given={given[index]}
          onGive={value => {
            // A mark that can't be sent must not look as if it were.
            if (mapping.question && toAnswer(mapping.question, value)) {
              onGive({...given, [index]: value});
            }
          }}
        />
      ))}
      <Button fullWidth loading={isSending} disabled={questions.some(isMissing)} onPress={submit}>
        Submit
      </Button>
    </Column>
  );
}
