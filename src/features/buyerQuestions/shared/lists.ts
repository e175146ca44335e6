import {changeRow, listMapConcatenator, removeRow} from '@/runtime/net';
import {createStore} from '@/runtime/storage';
import {type BuyerQuestion, type QuestionedProduct, type QuestionPage} from './records';
import {type ProductQuestions} from './requests';

const newLists = () => ({
  /** Single questions. */
  questions: listMapConcatenator({
    getList: (page: QuestionPage<BuyerQuestion>) => page.data,
    getItemId: ({questionDetail}) => questionDetail.id,
    getTotal: page => page.total,
    hasMore: page => page.hasMore,
  }),
  /** Products, each with the number of its questions. */
  products: listMapConcatenator({
    getList: (page: QuestionPage<QuestionedProduct>) =>
      page.data?.filter(({answeredProductListInfo}) => answeredProductListInfo.answersCount),
    getItemId: ({answeredProductListInfo}) => answeredProductListInfo.productId,
    hasMore: page => page.hasMore,
  }),
});

const known = new Map<string, ReturnType<typeof newLists>>();

/** What joins the pages of a status. An answer takes a question from there, and not from the bookmarks. */
export function listsOf(status: string) {
  const lists = known.get(status) ?? newLists();
  known.set(status, lists);
  return lists;
}

/** Questions that have left their status since the server counted: which one, by their ids. */
export const leftSinceCount = createStore<Record<string, string>>({});

/** A question has left its status, and so many about its product are still there. */
export function leaveLists(
  {status, osn = '', isPriority}: ProductQuestions,
  questionId: string,
  answersCount: number,
): void {
  leftSinceCount.setState({[questionId]: status});
  const {questions, products} = listsOf(status);
  if (isPriority) removeRow(questions, questionId);
  else if (answersCount <= 0) removeRow(products, osn);
  else {
    changeRow(products, osn, product => ({
      ...product,
      answeredProductListInfo: {productId: osn, answersCount},
    }));
  }
}

export const showBookmark = (questionId: string, isBookmark: boolean): void =>
  known.forEach(({questions}) =>
    changeRow(questions, questionId, question => ({...question, isBookmark})),
  );
