const units = [
  {from: 1e7, unit: 'Cr'},
  {from: 1e5, unit: 'L'},
  {from: 1e3, unit: 'K'},
];

/** Shorter than `readableNum`: tiles have no room for commas. */
export function formatIndianShortNumber(value: number): string {
  const {from, unit} = units.find(({from}) => value >= from) ?? {from: 1, unit: ''};
  return `${Number((value / from).toFixed(1))}${unit}`;
}

/** A figure as the server sends it; what is no number stays as it came. */
export const shortFigure = (value: number | string): string =>
  Number.isNaN(Number(value)) ? String(value) : formatIndianShortNumber(Number(value));
