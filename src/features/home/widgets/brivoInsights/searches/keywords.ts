/** How many characters of searches stand in a row. */
const ROOM = 32;

/** The shortest searches first, as many as there is room for, but one at least. */
export function keywords(searches: readonly string[]): string {
  const byLength = [...searches].sort((one, other) => one.length - other.length);
  let length = 0;
  const end = byLength.findIndex((search, index) => {
    length += search.length;
    return index > 0 && length >= ROOM;
  });
  return byLength.slice(0, end < 0 ? undefined : end).join(', ');
}
