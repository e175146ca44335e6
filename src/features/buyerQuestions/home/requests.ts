import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {leftSinceCount} from '../shared/lists';
import {type BuyerQuestion, type QuestionedProduct, type QuestionPage} from '../shared/records';

/** Questions of one status. */
type QuestionFilter = Optional<{
  value: string;
  count: number;
  order: number | string;
}> & {key: string};

/** One kind of questions: a tab. */
export type QuestionType = Optional<{
  value: string;
  order: number | string;
  priorityEnabled: boolean;
  sellerBuyersQuestionList: QuestionFilter[];
}> & {key: string};

export async function questionTypesWithCountFetcher() {
  const result = await MakeRequest<{metaData?: QuestionType[] | null}>({
    path: '/buyersQuestions/meta',
  });
  if (result.data) leftSinceCount.setState({}, true);
  return result;
}

/** Single questions that this seller is to answer first. Pages count from 1 here, from 0 there. */
export const priorityQuestionsFetcher = (page: number, status: string) =>
  MakeRequest<QuestionPage<BuyerQuestion>>({
    path: apiPath`/buyersQuestions/question/${status}`,
    params: {pageNo: page - 1, pageSize: 5},
  });

export const otherQuestionsFetcher = (page: number, status: string) =>
  MakeRequest<QuestionPage<QuestionedProduct>>({
    path: apiPath`/buyersQuestions/question/${status}/osn`,
    params: {pageNo: page - 1, pageSize: 10},
  });
