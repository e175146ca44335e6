import {type Dayjs} from 'dayjs';
import {type AppliedFilter, type FilterSubCategory} from '@/kits/filters';
import {type TicketsQuery} from '../list/requests';
import {daysOf} from './dateRanges';

type FilterParams = Omit<TicketsQuery, 'status'>;

const issueType = ([chosen]: FilterSubCategory[]): FilterParams => ({
  issueTypeId: String(chosen.id),
});

/** Later ones win: a sub-issue type stands for its issue type. */
const readers: Record<string, (chosen: FilterSubCategory[], today: Dayjs) => FilterParams> = {
  ISSUE_TYPE: issueType,
  SUB_ISSUE_TYPE: issueType,
  STATUS: chosen => ({ssstatus: chosen.map(({id}) => id).join(',')}),
  CREATION_DATE: ([chosen], today) => daysOf(chosen, today),
};

/** What the ticket list asks the server for under the filters. */
export const mapFiltersToParams = (
  appliedFilters: readonly AppliedFilter[],
  today: Dayjs,
): FilterParams =>
  Object.assign(
    {},
    ...appliedFilters.map(
      ({id, subCategories}) => Array.isArray(subCategories) && readers[id]?.(subCategories, today),
    ),
  );
