import {textMatch} from '@/kits/insightSearch';
import {type PagedList} from '@/kits/pagedList';
import {type InsightSearchInput} from '@/runtime/graphql/inputs.types';
import {type Optional} from '@/runtime/net';
import {dealtWith} from './dealtWith';

export type InsightType =
  | 'price_recommendation'
  | 'inventory_recommendation'
  | 'pla_recommendation'
  | 'surelane_recommendation';

/** What tells one list of recommendations from another. */
export type InsightFilter = Optional<{
  viewId: string;
  searchFilters: InsightSearchInput;
  insightType: string;
  documentName: string;
  /** The seller's tier, which fees depend on. */
  zorbel_tier: string;
}>;

/** What the marketplace advises: how its lists are asked for, and what is read of each insight. */
export interface InsightKind<Insight extends {entity_id: string} = {entity_id: string}> {
  list: PagedList<InsightFilter, Insight>;
  /** The list for one cohort of products. */
  getVariables: (tag: string, tier: string) => InsightFilter;
}

/** How the pages of every list of insights are asked for. */
export const insightPages = (type: InsightType) =>
  ({
    field: 'metrics_insightSearch',
    rows: 'insights_list',
    getItemId: ({entity_id}: {entity_id: string}) => entity_id,
    isGone: ({entity_id}: {entity_id: string}) => dealtWith(type).has(entity_id),
    pageSize: 20,
    getPageVariables: (pageNo: number, page_size: number) => ({
      pagination: {page_number: pageNo - 1, page_size},
    }),
  }) as const;

/** The products of a cohort; "ALL" leaves none out. */
export const inCohort = (tag: string) => (tag === 'ALL' ? [] : [textMatch('tags', tag)]);
