import {useEffect} from 'react';
import {usePaginationReq} from '@/runtime/net';
import {listsOf} from '../shared/lists';
import {otherQuestionsFetcher, priorityQuestionsFetcher} from './requests';

/** Single questions, loaded at once where they are wanted. */
export function usePriorityQuestions(status: string, isWanted: boolean) {
  const {questions: concatenator} = listsOf(status);
  const list = usePaginationReq(priorityQuestionsFetcher, {concatenator});
  const {refresh} = list.actions;
  useEffect(() => {
    if (isWanted) void refresh(status);
  }, [isWanted, refresh, status]);
  return list;
}

/** Products, each with the number of its questions. */
export const useOtherQuestions = (status: string) =>
  usePaginationReq(otherQuestionsFetcher, {concatenator: listsOf(status).products});
