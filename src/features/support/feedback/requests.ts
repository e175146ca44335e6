import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {type TicketQuestionMapping} from './questions';

export const getQuestionnaire = (questionnaireId: string | number) =>
  MakeRequest<Optional<{questionMappings: TicketQuestionMapping[]}>>({
    path: apiPath`support/feedback/questionnaire/${questionnaireId}`,
  });

interface Answers {
  /** The survey. */
  entityId: unknown;
  /** The questionnaire. */
  qnVersion: unknown;
  answerMappings: object[];
}

export const submitAnswers = (body: Answers) =>
  MakeRequest({method: 'post', changes: 'tickets', path: '/support/feedback/answer', body});
