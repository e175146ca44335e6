/** "2 more actions"; nothing when all are shown. */
export function getShowMoreCta(total: number, shown: number, keyword: string): string | undefined {
  const hidden = total - shown;
  return hidden > 0 ? `${hidden} more ${keyword}${hidden > 1 ? 's' : ''}` : undefined;
}

export const roundOf = (value: number | string, decimals = 1): number =>
  Number(Number(value).toFixed(decimals));

const units = [
  {from: 1e7, name: 'Cr'},
  {from: 1e5, name: 'L'},
  {from: 1e3, name: 'K'},
];

/** 123456 as "1.2L". The unit goes by the number itself, so that 99,950 is "100K". */
export function parseNumber(value: number, decimals = 1): string {
  const unit = units.find(({from}) => value >= from);
  return `${roundOf(value / (unit?.from ?? 1), decimals)}${unit?.name ?? ''}`;
}
