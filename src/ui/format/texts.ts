export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "Brand: Chulha", as far as there is a name and a value. */
export const nameAndValue = (name?: string | null, value?: string | null): string =>
  [name, value].filter(Boolean).join(': ');

/** Display words of a name such as "mobile_cover": "Mobile Cover". */
export const capitalizeSnakeCase = (text?: string | null): string =>
  (text ?? '').toLowerCase().split('_').map(capitalize).join(' ');
