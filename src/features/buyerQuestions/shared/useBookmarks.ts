import {useRef} from 'react';
import {ownWords} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {type BuyerQuestion} from './records';
import {flagQuestionFetcher} from './requests';

/**
 * Bookmarks a question, or takes the mark away. The star changes at once; where the server refuses
 * it, it turns back unless it was pressed again since.
 */
export function useBookmarks(show: (questionId: string, isBookmarked: boolean) => void) {
  const latest = useRef(new Map<string, symbol>());
  return async (question: BuyerQuestion) => {
    const {id} = question.questionDetail;
    const isBookmarked = !question.isBookmark;
    const press = Symbol(id);
    latest.current.set(id, press);
    show(id, isBookmarked);
    const {error} = await flagQuestionFetcher(question, isBookmarked);
    if (!error || latest.current.get(id) !== press) return;
    show(id, !isBookmarked);
    snackbar.show({text: ownWords(error, 'The bookmark could not be changed.'), error});
  };
}
