import {useState} from 'react';
import {useGQLMutation} from '@/runtime/graphql';
import {isRecord} from '@/runtime/util';
import {type QuestionOrderMap} from './pageSurveys/findSurvey';
import {type Answer, SUBMIT_SKIPPED_QUESTIONNAIRE} from './requests';
import {type Survey} from './requests.types';

/** The question on screen, and the way on from it. */
export function useQuestions(survey: Survey, questionOrderMap: QuestionOrderMap | null) {
  const [position, setPosition] = useState(0);
  const [, {submit}] = useGQLMutation(SUBMIT_SKIPPED_QUESTIONNAIRE);
  const questions = [...(survey.questionMappings ?? [])]
    .sort((one, other) => one.sequence - other.sequence)
    .map(({question}) => question);
  const question = questions[position];

  const reportSkipped = (questionIds: unknown[]) => {
    const questionStatuses = questionIds.map(id => ({questionId: Number(id), status: 'COMPLETED'}));
    void submit({variables: {questionnaireId: survey.id, questionStatuses}});
  };

  /** Where the answer leads; nothing when it is to the question that follows. */
  const evaluateNextQuestion = ({optionIds: [chosen] = []}: Answer) => {
    const rule = questionOrderMap?.[question.id];
    if (!isRecord(rule)) return rule;
    const next = rule[chosen];
    if (next) reportSkipped(Object.values(rule).filter(id => id !== next));
    return next;
  };

  const goOn = (answer: Answer) => {
    const next = evaluateNextQuestion(answer);
    const nextPosition = next
      ? questions.findIndex(({id}) => Number(id) === Number(next))
      : position + 1;
    if (questions[nextPosition]) setPosition(nextPosition);
  };

  return [{question, isLast: position === questions.length - 1}, {goOn}] as const;
}
