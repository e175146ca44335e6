/** So many rows from a place on, and where the next page begins. */
export function pageFrom<Row>(rows: Row[], start: number | string, size: number | string) {
  const end = Number(start) + Number(size);
  return {rows: rows.slice(Number(start), end), hasMore: end < rows.length, next: String(end)};
}

/** The page of that number, counted from 1. */
export const pageOf = <Row>(rows: Row[], number: number | string, size: number | string) =>
  pageFrom(rows, (Number(number) - 1) * Number(size), size);
