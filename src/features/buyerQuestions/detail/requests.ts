import {type BuyerQnsStatus} from '@/kits/buyerQuestions';
import {apiPath, MakeRequest} from '@/runtime/net';
import {findFirst} from '@/runtime/util';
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
      const isIn = async (status: BuyerQnsStatus) => {
        const answered = await findQuestion(question, status);
        return answered?.questionDetail.answerDetails?.[0]?.text?.trim() === answer.trim();
      };
      // Some answers are approved at once.
      return !!(await findFirst([isIn('IN_REVIEW'), isIn('APPROVED')]));
    },
  });
