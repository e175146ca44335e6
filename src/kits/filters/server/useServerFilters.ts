/*
 * Builds the panel's request from two kinds of server reply. The list of filters is fetched for
 * the status at once, and each row of a known kind becomes a category without values. Calling a
 * category's fetcher loads its values into `values`, and the next render puts them into the
 * category. "Sort By" is made here from the first reply and stands before the rest.
 */
import {useEffect, useState} from 'react';
import {readReply, useRequest} from '@/runtime/net';
import {
  type FilterCategory,
  type FiltersRequest,
  type FilterSubCategory,
  type ListCategory,
  type Loadable,
} from '../model';
import {type FilterKind, type FilterRow} from './filterKinds';
import {fetchListingsFilter, fetchListingsFilterAttr, type FiltersReply} from './requests';

type Values = Loadable<ReturnType<FilterKind['read']>>;

interface ServerFiltersOptions {
  /** What the server may send, by the name it gives it. Rows of other kinds are left out. */
  kinds: Record<string, FilterKind | undefined>;
  /**
   * Gives the key to look up in `kinds`; a row with none is left out.
   */
  getKind: (row: FilterRow) => string | null | undefined;
}

const notAsked: Values = {loading: false};

/** The filters that the server offers for a list. A category's values come when they are asked for. */
export function useServerFilters(status: string, {kinds, getKind}: ServerFiltersOptions) {
  const [request, {fetch}] = useRequest(
    fetchListingsFilter,
    {cache: {id: 'listings_filter', strategy: 'SWR', validity: '1d'}},
    {loading: true},
  );
  // Runs again whenever the status changes; `void` keeps the promise from being returned as the
  // effect's cleanup.
  useEffect(() => void fetch(status), [fetch, status]);
  const [values, setValues] = useState<Record<string, Values>>({});

  const rows = (request.data?.filter ?? []).flatMap(row => {
    const kind = kinds[getKind(row) ?? ''];
    return kind ? [{id: row.dashboard_attributes, name: row.display_name, kind}] : [];
  });

  const filters: FiltersRequest = {
    ...request,
    data: request.data && {
      selectedCategory: {index: 0},
      categories: [
        sortCategory(request.data),
        ...rows.map(
          ({id, name, kind: {read: _read, ...look}}) =>
            ({id, name, ...look, subCategories: values[id] ?? notAsked}) as FilterCategory,
        ),
      ],
    },
  };

  const fetchValues = async (id: string, {read}: FilterKind) => {
    // Values on their way or already here are not asked for again, and an empty list counts as
    // here. After a failure without data the same call tries again.
    if (values[id]?.loading || values[id]?.data) return;
    // Builds on the latest state, as replies for several categories may come in any order and must
    // not undo one another.
    const show = (change: Values) => setValues(current => ({...current, [id]: change}));
    show({loading: true});
    const reply = await fetchListingsFilterAttr(status, id);
    // The kind's `read` turns the raw values into those that the panel can show.
    show({loading: false, ...readReply(reply, body => read(body.search_filter_value?.[id], id))});
  };
  const filterAttrFetchers = Object.fromEntries(
    rows.map(({id, kind}) => [id, () => void fetchValues(id, kind)]),
  );

  return [filters, {fetchFilters: () => void fetch(status), filterAttrFetchers}] as const;
}

/**
 * Each attribute gives two values, one for each direction. They are numbered only after being
 * joined, so the second attribute has 2 and 3: a choice is found by this `index`, which has to be
 * unique in the category.
 */
const sortCategory = ({sort}: FiltersReply): ListCategory => ({
  id: 'sort',
  name: 'Sort By',
  selectionType: 'SINGLE',
  subCategories: {
    loading: false,
    data: (sort ?? [])
      .flatMap(({dashboard_attributes: id, display_name: name}): FilterSubCategory[] => [
        {id: `${id}_ASC`, name: `${name} - Low to High`, data: {sortOrder: 'ASC'}},
        {id: `${id}_DESC`, name: `${name} - High to Low`, data: {sortOrder: 'DESC'}},
      ])
      .map((value, index) => ({...value, index})),
  },
});
