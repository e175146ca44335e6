/*
 * Describes the two requests behind the filters of a listing status: one for the filters and sort
 * orders, one for a single filter's values.
 */
import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {type FilterRow} from './filterKinds';

export type FiltersReply = Optional<{
  filter: FilterRow[];
  sort: Pick<FilterRow, 'dashboard_attributes' | 'display_name'>[];
}>;

export const fetchListingsFilter = (status: string) =>
  MakeRequest<FiltersReply>({path: apiPath`listings/filter/${status}`});

/**
 * The caller finds the values in the reply under the attribute's own name.
 */
export const fetchListingsFilterAttr = (status: string, attribute: string) =>
  MakeRequest<{search_filter_value?: Record<string, unknown> | null}>({
    path: apiPath`listings/filter/${status}/${attribute}`,
  });
