import {useEffect} from 'react';
import {listMapConcatenator, type ListMap, usePaginationReq} from '@/runtime/net';
import {type BuyerQuestion, type QuestionedProduct, type QuestionPage} from '../shared/records';
import {otherQuestionsFetcher, priorityQuestionsFetcher} from './requests';

const joinQuestions = listMapConcatenator({
  getList: (page: QuestionPage<BuyerQuestion>) => page.data,
  getItemId: ({questionDetail}) => questionDetail.id,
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
  const {refresh, setState} = list.actions;
  useEffect(() => {
    if (isWanted) void refresh(status);
  }, [isWanted, refresh, status]);

  const showBookmark = (id: string, isBookmark: boolean) =>
    setState(({data, ...flags}) => ({...flags, data: change(data, id, {isBookmark})}));
  return {...list, showBookmark};
}

const change = <Item>(list: ListMap<Item, undefined> | null, id: string, fields: Partial<Item>) =>
  list && id in list.items
    ? {...list, items: {...list.items, [id]: {...list.items[id], ...fields}}}
    : list;

/** Products, each with the number of its questions. */
export function useOtherQuestions() {
  const list = usePaginationReq(otherQuestionsFetcher, {concatenator: joinProducts});
  const {removeItem, setState} = list.actions;

  /** One question of the product is no longer in the list. */
  const countDown = (osn: string) => {
    let isLast = false;
    setState(({data, ...flags}) => {
      const product = data?.items[osn]?.answeredProductListInfo;
      const answersCount = (product?.answersCount ?? 1) - 1;
      isLast = answersCount === 0;
      const answeredProductListInfo = {productId: osn, answersCount};
      return {...flags, data: change(data, osn, {answeredProductListInfo})};
    });
    if (isLast) removeItem(osn);
  };
  return {...list, countDown};
}
