/*
 * Builds the categories of the filter panel by joining loaded lists with the marks in the group's
 * store. The marked issue type decides which sub-issues are loaded and whether their category is
 * there at all. Marks are only read here; the panel changes them, and the next render picks them
 * up.
 */
import {
  type FilterCategory,
  type FilterSubCategory,
  isSameValue,
  type ListCategory,
} from '@/kits/filters';
import {type IssueTypeEntry} from '@/routes/support';
import {MakeRequest, type RequestError, type RequestResult, useLoadOnce} from '@/runtime/net';
import {sortByOrder} from '@/runtime/util';
import {getSubIssueTypes, useIssueTypes} from '../shared/issueTypes';
import {dateChoices} from './dateRanges';
import {useBucketFilters} from './filterStore';

interface TicketStatusOption {
  key: string;
  value: string;
  order?: number | null;
}

const getTicketStatus = (status: string) =>
  MakeRequest<TicketStatusOption[]>({path: 'support/support/status', params: {status}});

/**
 * The hook that uses this runs on every render, also with no issue type marked. An empty list is
 * then the answer, with no request made.
 */
const getSubIssueTypesOf = async (chosen?: string): Promise<RequestResult<IssueTypeEntry[]>> =>
  chosen === undefined ? {data: []} : getSubIssueTypes(chosen);

interface Listed<Row> {
  loading: boolean;
  error: RequestError | null;
  data: Row[] | null;
}

const toValue = ({id, issueType}: IssueTypeEntry): FilterSubCategory => ({id, name: issueType});

/** What the tickets of a group can be filtered by, with the marks that the seller has set. */
export function useFilterCategories(bucket: string) {
  const {marked} = useBucketFilters(bucket);
  // Issue types allow a single choice, so the first mark is the only one.
  const issueType = marked.ISSUE_TYPE?.[0];
  const issueTypes = useIssueTypes();
  const subIssueTypes = useLoadOnce(getSubIssueTypesOf, issueType && String(issueType.id));
  const statuses = useLoadOnce(getTicketStatus, bucket);

  // Gives each category the same shape with a single choice; Status replaces selectionType
  // afterwards.
  const category = <Row>(
    id: string,
    name: string,
    {loading, error, data}: Listed<Row>,
    read: (row: Row) => FilterSubCategory,
  ): ListCategory => ({
    id,
    name,
    selectionType: 'SINGLE',
    clearable: true,
    subCategories: {
      loading,
      error,
      // What is marked counts also while the list is not there.
      data: data
        ? data.map((row, index) => {
            const value = read(row);
            const mark = marked[id]?.find(other => isSameValue(other, value));
            // The order of the spreads matters. The mark goes over the fresh row to keep what it
            // carries, such as the days of a custom range, while index and selected come last, so
            // that old values in the mark can't win.
            return {...value, ...mark, index, selected: !!mark};
          })
        : marked[id],
    },
  });

  // The panel selects by position in this array, so a category that comes or goes shifts those
  // behind it.
  const categories: FilterCategory[] = [
    category('ISSUE_TYPE', 'Issue Type', issueTypes, toValue),
    ...(issueType ? [category('SUB_ISSUE_TYPE', 'Sub issue type', subIssueTypes, toValue)] : []),
    {
      ...category(
        'STATUS',
        'Status',
        {...statuses, data: statuses.data && sortByOrder(statuses.data)},
        ({key, value}) => ({id: key, name: value}),
      ),
      selectionType: 'MULTIPLE',
    },
    category(
      'CREATION_DATE',
      'Creation date',
      {loading: false, error: null, data: dateChoices},
      choice => choice,
    ),
  ];
  // The creation date has no entry because its choices are fixed; a reload for it does nothing.
  const requests: Record<string, {reload: () => unknown} | undefined> = {
    ISSUE_TYPE: issueTypes,
    SUB_ISSUE_TYPE: subIssueTypes,
    STATUS: statuses,
  };
  return [categories, {reload: (id: string) => void requests[id]?.reload()}] as const;
}
