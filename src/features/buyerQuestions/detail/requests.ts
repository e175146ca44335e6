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
      const answered = await findQuestion(question, 'IN_REVIEW');
      return answered?.questionDetail.answerDetails?.[0]?.text === answer;
    },
  });
