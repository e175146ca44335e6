import {useRef} from 'react';
import {snackbar} from '@/ui/overlays';
import {flagQuestionFetcher} from './requests';

/**
 * Bookmarks a question, or takes the mark away. The star changes at once; where the server refuses
 * it, it turns back unless it was pressed again since.
 */
export function useBookmarks(show: (questionId: string, isBookmarked: boolean) => void) {
  const latest = useRef(new Map<string, symbol>());
  return async (questionId: string, isBookmarked: boolean) => {
    const press = Symbol(questionId);
    latest.current.set(questionId, press);
    show(questionId, isBookmarked);
    const {error} = await flagQuestionFetcher(questionId, isBookmarked);
    if (!error || latest.current.get(questionId) !== press) return;
    show(questionId, !isBookmarked);
    snackbar.show({variant: 'negative', text: 'The bookmark could not be changed.'});
  };
}
