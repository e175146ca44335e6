interface Ordered {
  order?: number | string | null;
}

/** A copy of the server's records by their `order`. What has none comes first; equals stay as they were. */
export const sortByOrder = <Item extends Ordered>(items?: readonly Item[] | null): Item[] =>
  [...(items ?? [])].sort((one, other) => (Number(one.order) || 0) - (Number(other.order) || 0));
