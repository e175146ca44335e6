import {useState} from 'react';
import {isRecord} from '@/runtime/util';
import {type QuestionOrderMap} from './pageSurveys/findSurvey';
import {type Answer, reportSkipped} from './requests';
import {type Survey} from './requests.types';

/** The question on screen, and the way on from it. */
export function useQuestions(survey: Survey, questionOrderMap: QuestionOrderMap | null) {
  const [position, setPosition] = useState(0);
  const questions = [...(survey.questionMappings ?? [])]
    .sort((one, other) => one.sequence - other.sequence)
    .map(({question}) => question);
  const question = questions[position];

  /** Where the answer leads; nothing when it is to the question that follows. */
  const evaluateNextQuestion = ({optionIds: [chosen] = []}: Answer) => {
    const rule = questionOrderMap?.[question.id];
    if (!isRecord(rule)) return rule;
    const next = rule[chosen];
    const skipped = Object.values(rule).filter(id => id !== next);
    if (next) void reportSkipped(survey.id, skipped);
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
