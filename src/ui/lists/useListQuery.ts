import isEqual from 'fast-deep-equal';
import {useEffectEvent, useLayoutEffect, useState} from 'react';
import {renewAll} from '@/runtime/renewal';

/** What a list asks for. It is a new record whenever its content changes. */
interface ListQuery<Params> {
  params: Params;
}

/**
 * Calls `load` for a changed query before its old rows are drawn again, and for the first query if
 * `loadsFirst`. `{start_date: undefined}` differs from `{}`.
 */
export function useListQuery<Params>(
  params: Params,
  loadsFirst: boolean,
  load: (params: Params) => void,
  isSame: (before: unknown, now: unknown) => boolean = isEqual,
): ListQuery<Params> {
  const [query, setQuery] = useState({params});
  const [firstQuery] = useState(query);
  if (!isSame(query.params, params)) setQuery({params});
  const ask = useEffectEvent(() => {
    if (loadsFirst || query !== firstQuery) load(query.params);
  });
  useLayoutEffect(() => ask(), [query]);
  return query;
}

/**
 * A pull asks again for the list, and for what else the page shows. Its spinner turns until the refresh has
 * ended, well or not, or the query has changed.
 */
export function usePullToRefresh<Params>(
  query: ListQuery<Params>,
  refresh: (params: Params) => Promise<unknown>,
) {
  const [pulled, setPulled] = useState<ListQuery<Params>>();
  const onRefresh = async () => {
    setPulled(query);
    renewAll();
    await refresh(query.params).finally(() =>
      setPulled(current => (current === query ? undefined : current)),
    );
  };
  return {refreshing: pulled === query, onRefresh};
}
