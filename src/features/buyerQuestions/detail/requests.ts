import {type BuyerQnsStatus} from '@/kits/buyerQuestions';
import {apiPath, MakeRequest} from '@/runtime/net';
import {type BuyerQuestion} from '../shared/records';
import {findQuestion} from '../shared/requests';

interface Answer {
  osn?: string;
  answer: string;
  /** Where the seller came from. */
  navigation?: string;
}

export const submitAnswerFetcher = (
  status: BuyerQnsStatus,
  question: BuyerQuestion,
  {osn, answer, navigation}: Answer,
) =>
  MakeRequest({
    method: 'post',
    path: apiPath`/buyersQuestions/question/${status}`,
    body: {osn, qid: question.questionDetail.id, answer, navigation},
    changes: 'questions',
    async isDone() {
      // Some answers are approved at once.
      for (const status of ['IN_REVIEW', 'APPROVED'] as const) {
        const answered = await findQuestion(question, status);
        const text = answered?.questionDetail.answerDetails?.[0]?.text;
        if (text?.trim() === answer.trim()) return true;
      }
      return false;
    },
  });
