import {useEffect, useState} from 'react';
import {type RequestError, useLostAnswer} from '@/runtime/net';
import {leaveLists, showBookmark} from '../shared/lists';
import {type BuyerQuestion} from '../shared/records';
import {PAGE_SIZE, type ProductQuestions, questionsFetcher} from '../shared/requests';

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

interface Asked extends ProductQuestions {
  /** The one that the seller opened: its page is loaded, too. */
  questionId?: string;
}

/**
 * The questions about one product, page by page; at first up to the one that was asked for, which may
 * also be of the other kind. Those that the seller has answered stay here, but leave the server's list:
 * all others move up there, so that the next page begins where the first unseen question stands by now.
 */
function questionPages({questionId, ...first}: Asked, show: (pages: Pages) => void) {
  let query = first;
  let pages = nothingYet;
  let isLoading = false;
  let isOver = false;
  const left = new Set<string>();

  const change = (changes: Partial<Pages>) => {
    pages = {...pages, ...changes};
    if (!isOver) show(pages);
  };
  const countHeld = () => pages.questions.length - left.size;
  const isMissing = () =>
    !!questionId && !pages.questions.some(question => idOf(question) === questionId);

  /** Whether another page may bring what this one did not. */
  async function loadPage(pageNo: number): Promise<boolean> {
    const {data, error} = await questionsFetcher(pageNo, query);
    if (error) {
      change({error});
      return false;
    }
    const {questions, total: firstTotal} = pages;
    const known = new Set(questions.map(idOf));
    const rows = (data.data ?? []).filter(question => question.questionDetail);
    const found = rows.filter(question => !known.has(idOf(question)));
    const hasMore = rows.length > 0 && !!data.hasMore;
    change({questions: [...questions, ...found], total: firstTotal || (data.total ?? 0)});
    const isComplete = countHeld() >= (data.total ?? Infinity);
    change({expectsMore: !isComplete && (hasMore || (found.length > 0 && left.size > 0))});
    return pages.expectsMore && (found.length === 0 || isMissing());
  }

  async function load() {
    let pageNo = Math.floor(countHeld() / PAGE_SIZE);
    while (!isOver && (await loadPage(pageNo))) pageNo++;
  }

  return {
    async loadMore() {
      if (isLoading || !pages.expectsMore) return;
      isLoading = true;
      change({loading: true, error: null});
      await load();
      if (isMissing() && !pages.error) {
        query = {...query, isPriority: !query.isPriority};
        pages = nothingYet;
        await load();
      }
      isLoading = false;
      change({loading: false});
    },
    /** The question is no longer in the server's list. */
    leave(questionId: string) {
      left.add(questionId);
      leaveLists(query, questionId, pages.total - left.size);
    },
    showBookmark(questionId: string, isBookmark: boolean) {
      showBookmark(questionId, isBookmark);
      change({
        questions: pages.questions.map(question =>
          idOf(question) === questionId ? {...question, isBookmark} : question,
        ),
      });
    },
    begin() {
      isOver = false;
    },
    end() {
      isOver = true;
    },
  };
}

export function useProductQuestions(asked: Asked) {
  const [pages, show] = useState(nothingYet);
  const [actions] = useState(() => questionPages(asked, show));
  useLostAnswer(pages.error?.isLost, actions.loadMore);
  useEffect(() => {
    actions.begin();
    void actions.loadMore();
    return actions.end;
  }, [actions]);
  return [pages, actions] as const;
}
