import {useEffect} from 'react';
import {changeRow, listMapConcatenator, usePaginationReq} from '@/runtime/net';
import {type BuyerQuestion, type QuestionedProduct, type QuestionPage} from '../shared/records';
import {otherQuestionsFetcher, priorityQuestionsFetcher} from './requests';

const joinQuestions = listMapConcatenator({
  getList: (page: QuestionPage<BuyerQuestion>) => page.data,
  getItemId: ({questionDetail}) => questionDetail.id,
  getTotal: page => page.total,
  hasMore: page => page.hasMore,
});

const joinProducts = listMapConcatenator({
  getList: (page: QuestionPage<QuestionedProduct>) =>
    page.data?.filter(({answeredProductListInfo}) => answeredProductListInfo.answersCount),
  getItemId: ({answeredProductListInfo}) => answeredProductListInfo.productId,
  hasMore: page => page.hasMore,
});

/** Single questions, loaded at once where they are wanted. */
export function usePriorityQuestions(status: string, isWanted: boolean) {
  const list = usePaginationReq(priorityQuestionsFetcher, {concatenator: joinQuestions});
  const {refresh} = list.actions;
  useEffect(() => {
    if (isWanted) void refresh(status);
  }, [isWanted, refresh, status]);

  const showBookmark = (id: string, isBookmark: boolean) =>
    changeRow(joinQuestions, id, question => ({...question, isBookmark}));
  return {...list, showBookmark};
}

/** Products, each with the number of its questions. */
export const useOtherQuestions = () =>
  usePaginationReq(otherQuestionsFetcher, {concatenator: joinProducts});
