import {type DataListGroup, type DataListRow} from '../dataList/rows';

/** "Stock, 3 left" belongs under "Stock" and keeps "3 left". Rows without a group come last. */
export function groupRows(rows: readonly DataListRow[]): DataListGroup[] {
  const groups = new Map<string, DataListRow[]>();
  for (const row of rows) {
    const [heading = '', ...detail] = row.secondaryData?.split(', ') ?? [];
    const grouped = {...row, secondaryData: detail.join(', ')};
    groups.set(heading, [...(groups.get(heading) ?? []), grouped]);
  }
  return Array.from(groups, ([heading, rows]) => ({heading, rows})).sort(
    (one, other) => Number(!one.heading) - Number(!other.heading),
  );
}
