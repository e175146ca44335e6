import {type BuyerQnsStatus} from '@/kits/buyerQuestions';
import {apiPath, MakeRequest} from '@/runtime/net';
import {type BuyerQuestion, type QuestionedProduct, type QuestionPage} from './records';

const PRIORITY_PAGE = 5;
export const PAGE_SIZE = 10;

/** Single questions that this seller is to answer first. Pages count from 1 here, from 0 there. */
export const priorityQuestionsFetcher = (page: number, status: string) =>
  MakeRequest<QuestionPage<BuyerQuestion>>({
    path: apiPath`/buyersQuestions/question/${status}`,
    params: {pageNo: page - 1, pageSize: PRIORITY_PAGE},
  });

export const otherQuestionsFetcher = (page: number, status: string) =>
  MakeRequest<QuestionPage<QuestionedProduct>>({
    path: apiPath`/buyersQuestions/question/${status}/osn`,
    params: {pageNo: page - 1, pageSize: PAGE_SIZE},
  });

export const flagQuestionFetcher = (questionId: string, isBookmarked: boolean) =>
  MakeRequest({
    method: 'post',
    path: apiPath`/buyersQuestions/bookmark/${questionId}/${String(isBookmarked)}`,
  });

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
    path: apiPath`/buyersQuestions/question/${status}`,
    body: answer,
  });
