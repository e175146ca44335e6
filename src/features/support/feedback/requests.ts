/*
 * Fetches the questions of a questionnaire and posts the seller's answers to them. The post also
 * carries a check that reads the ticket itself to tell whether its survey is over.
 */
import {apiPath, dataOf, MakeRequest, type Optional, readWith} from '@/runtime/net';
import {getSupportIssue} from '../details/requests';
import {type TicketQuestionMapping} from './questions';

export const getQuestionnaire = async (questionnaireId: string | number) =>
  readWith(
    await MakeRequest<Optional<{questionMappings: TicketQuestionMapping[]}>>({
      path: apiPath`support/feedback/questionnaire/${questionnaireId}`,
    }),
    'questionMappings',
  );

interface Answers {
  /** The survey. */
  entityId: unknown;
  /** The questionnaire. */
  qnVersion: unknown;
  answerMappings: object[];
}

export const submitAnswers = (issueId: string, body: Answers) =>
  MakeRequest({
    method: 'post',
    path: '/support/feedback/answer',
    body,
    changes: 'tickets',
    // Only an explicit false for TAKE_SURVEY counts: without actionsAllowed, or without that flag
    // in it, the result is false.
    async isDone() {
      const {actionsAllowed} = dataOf(await getSupportIssue(issueId));
      // One that was opened again can't be rated either.
      return actionsAllowed?.TAKE_SURVEY === false && !actionsAllowed.REPLY;
    },
  });
