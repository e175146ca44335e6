import {useGQLQuery} from '@/runtime/graphql';
import {capitalize} from '@/ui/format';
import {keywords} from './keywords';
import {GET_SEARCH_VERTICALS, GET_SEARCHES} from './requests';

const displayName = (vertical: string) => capitalize(vertical.replaceAll('_', ' ').toLowerCase());

/** What buyers type to find the kinds of product that the shop could sell more of. */
export function useSearchInsights() {
  const [searches, {fetch}] = useGQLQuery(GET_SEARCHES, {lazy: true});
  const [recommended] = useGQLQuery(GET_SEARCH_VERTICALS, {
    onCompleted(answer) {
      const [filterBy1, filterBy2] = verticalsOf(answer);
      if (!filterBy1) return;
      void fetch({pageSize: 3, pageNo: 0, filterBy1, filterBy2, filter_on: 'vertical'});
    },
  });
  const verticals = verticalsOf(recommended.data);
  const found = [searches.data?.vertical1, searches.data?.vertical2];

  const rows = verticals.slice(0, 2).flatMap((vertical, position) => {
    const queries = found[position]?.globalData?.map(({query}) => query);
    if (!queries?.length) return [];
    const header = displayName(vertical);
    const title = `${header}: Top keywords (${keywords(queries)} etc.)`;
    return {key: `search_trend${vertical}`, header, title};
  });
  const error = recommended.error ?? searches.error;
  const isToCome = Boolean(verticals[0]) && !searches.data && !error;
  return {rows, error, loading: recommended.loading || isToCome};
}

const verticalsOf = (
  answer: {selection_getRecommendedSearchVerticals: {verticals: string[] | null} | null} | null,
) => answer?.selection_getRecommendedSearchVerticals?.verticals ?? [];
