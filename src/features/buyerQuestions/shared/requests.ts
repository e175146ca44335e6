import {type BuyerQnsStatus} from '@/kits/buyerQuestions';
import {apiPath, dataOf, MakeRequest} from '@/runtime/net';
import {findFirst} from '@/runtime/util';
import {type BuyerQuestion, type QuestionPage} from './records';

export const PAGE_SIZE = 10;

/** Some of the questions about one product: those that the seller is to answer first, or all others. */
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

async function findAmong(
  query: ProductQuestions,
  questionId: string,
): Promise<BuyerQuestion | undefined> {
  let hasMore: boolean | null | undefined = true;
  for (let pageNo = 0; hasMore; pageNo++) {
    const page = dataOf(await questionsFetcher(pageNo, query));
    const found = page.data?.find(({questionDetail}) => questionDetail.id === questionId);
    if (found) return found;
    hasMore = !!page.data?.length && page.hasMore;
  }
  return undefined;
}

/** A question as the server has it, if it is among those of a status. Rejects where nobody can tell. */
export const findQuestion = (
  {questionDetail: {id, productId}}: BuyerQuestion,
  status: BuyerQnsStatus,
) =>
  findFirst(
    [true, false].map(isPriority =>
      findAmong({osn: productId ?? undefined, status, isPriority}, id),
    ),
  );

export const flagQuestionFetcher = (question: BuyerQuestion, isBookmarked: boolean) =>
  MakeRequest({
    method: 'post',
    path: apiPath`/buyersQuestions/bookmark/${question.questionDetail.id}/${String(isBookmarked)}`,
    changes: 'questions',
    isDone: async () => !!(await findQuestion(question, 'BOOKMARK')) === isBookmarked,
  });
