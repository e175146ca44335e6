import {type BuyerQnsStatus} from '@/kits/buyerQuestions';
import {apiPath, MakeRequest} from '@/runtime/net';
import {type BuyerQuestion, type QuestionPage} from '../shared/records';

export const PAGE_SIZE = 10;

/** The questions about one product. */
export interface ProductQuestions {
  osn?: string;
  status: BuyerQnsStatus;
  isPriority: boolean;
}

export const questionsFetcher = (pageNo: number, {osn, status, isPriority}: ProductQuestions) =>
  MakeRequest<QuestionPage<BuyerQuestion>>({
    path: apiPath`/buyersQuestions/question/${status}`,
    params: {pageNo, pageSize: PAGE_SIZE, osn, isPriority},
  });

interface Answer {
  osn?: string;
  qid: string;
  answer: string;
  /** Where the seller came from. */
  navigation?: string;
}

export const submitAnswerFetcher = (status: BuyerQnsStatus, answer: Answer) =>
  MakeRequest({
    method: 'post',
    changes: 'questions',
    path: apiPath`/buyersQuestions/question/${status}`,
    body: answer,
  });
