import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {type PageTracker} from '@/runtime/analytics';
import {useAction} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {useKeeping, useKept} from '@/ui/page';
import {TextType} from '@/ui/text';
import {type Answer, submitAnswers} from './requests';
import {type QuestionnaireQuestion} from './requests.types';
import {answerWidgets} from './widgets';

interface QuestionsFormProps {
  questionnaireId: string;
  question: QuestionnaireQuestion;
  isLast: boolean;
  tracker: PageTracker;
  /** The server has the answer. */
  onAnswered: (answer: Answer) => void;
}

interface Given {
  answer: Answer;
  isComplete: boolean;
}

const nothing: Given = {answer: {}, isComplete: false};

/** One question, and its answer on the way to the server. */
export function QuestionsForm({
  questionnaireId,
  question,
  isLast,
  tracker,
  onAnswered,
}: QuestionsFormProps) {
  const name = `questionnaire/${questionnaireId}/${question.id}`;
  const [{answer, isComplete}, setState] = useState(useKept<Given>(name) ?? nothing);
  const hasAnswer = !!answer.text || !!answer.optionIds?.length;
  const {forget} = useKeeping(name, hasAnswer ? {answer, isComplete} : undefined);
  const {busy, run} = useAction(submitAnswers);
  const AnswerWidget = answerWidgets[question.optionType?.toUpperCase() ?? ''];

  const send = async () => {
    const result = await run(questionnaireId, [{questionId: question.id, ...answer}]);
    if (!result) return;
    const chosen = question.options?.filter(({id}) => answer.optionIds?.includes(id)) ?? [];
    const kind = result.error ? 'feedbackAnswerFailed' : 'feedbackAnswerAndText';
    const outcome = tracker.target('', 'Feedback Submit', {
      feedbackQuestion: question.statement,
      feedbackAnswer: chosen.map(({statement}) => statement),
      [kind]: answer.text ? [answer.text] : [],
    });
    if (result.error) return outcome.error();
    outcome.submit();
    forget();
    // Where no question follows, the next press is not to send the same.
    setState(nothing);
    if (isLast) {
      const params = {eedbackQuestionnaire: questionnaireId};
      tracker.target('', 'Submitted Questionnaire', params).submit();
    }
    onAnswered(answer);
  };

  return (
    <Column spacing={16} style={styles.form}>
      <OverlayTitle type={TextType.SUBTITLE} fontWeight="bold">
        {question.statement}
      </OverlayTitle>
      {AnswerWidget && (
        <AnswerWidget
          question={question}
          answer={answer}
          onAnswer={(answer, isComplete = true) => setState({answer, isComplete})}
        />
      )}
      <Button disabled={!isComplete} loading={busy} onPress={send}>
        {isLast ? 'Submit Feedback' : 'Next'}
      </Button>
    </Column>
  );
}

const styles = StyleSheet.create({form: {flexShrink: 1, padding: 16}});
