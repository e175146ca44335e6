import {useEffect, useState} from 'react';
import {type RequestError} from '@/runtime/net';
import {type BuyerQuestion} from '../shared/records';
import {PAGE_SIZE, type ProductQuestions, questionsFetcher} from './requests';

interface Pages {
  questions: readonly BuyerQuestion[];
  /** How many there were at first. */
  total: number;
  loading: boolean;
  error: RequestError | null;
  expectsMore: boolean;
}

const nothingYet: Pages = {
  questions: [],
  total: 0,
  loading: true,
  error: null,
  expectsMore: true,
};

const idOf = ({questionDetail}: BuyerQuestion) => questionDetail.id;

/**
 * The questions about one product, page by page. Those that the seller has answered stay here, but
 * leave the server's list: all others move up there, so that the next page begins where the first
 * unseen question stands by now.
 */
function questionPages(query: ProductQuestions, show: (pages: Pages) => void) {
  let pages = nothingYet;
  let isLoading = false;
  let isOver = false;
  const left = new Set<string>();

  const change = (changes: Partial<Pages>) => {
    pages = {...pages, ...changes};
    if (!isOver) show(pages);
  };
  const countHeld = () => pages.questions.length - left.size;

  /** Whether another page may bring what this one did not. */
  async function loadPage(pageNo: number): Promise<boolean> {
    const {data, error} = await questionsFetcher(pageNo, query);
    if (error) {
      change({error});
      return false;
    }
    const {questions, total: firstTotal} = pages;
    const known = new Set(questions.map(idOf));
    const found = (data.data ?? []).filter(question => !known.has(idOf(question)));
    const hasMore = data.hasMore ?? false;
    change({questions: [...questions, ...found], total: firstTotal || (data.total ?? 0)});
    const isComplete = countHeld() >= (data.total ?? Infinity);
    change({expectsMore: !isComplete && (hasMore || (found.length > 0 && left.size > 0))});
    return found.length === 0 && hasMore;
  }

  return {
    async loadMore() {
      if (isLoading || !pages.expectsMore) return;
      isLoading = true;
      change({loading: true, error: null});
      let pageNo = Math.floor(countHeld() / PAGE_SIZE);
      while (!isOver && (await loadPage(pageNo))) pageNo++;
      isLoading = false;
      change({loading: false});
    },
    /** The question is no longer in the server's list. */
    leave: (questionId: string) => void left.add(questionId),
    showBookmark: (questionId: string, isBookmark: boolean) =>
      change({
        questions: pages.questions.map(question =>
          idOf(question) === questionId ? {...question, isBookmark} : question,
        ),
      }),
    begin() {
      isOver = false;
    },
    end() {
      isOver = true;
    },
  };
}

export function useProductQuestions(query: ProductQuestions) {
  const [pages, show] = useState(nothingYet);
  const [actions] = useState(() => questionPages(query, show));
  useEffect(() => {
    actions.begin();
    void actions.loadMore();
    return actions.end;
  }, [actions]);
  return [pages, actions] as const;
}
