export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Display words of a name such as "mobile_cover": "Mobile Cover". */
export const capitalizeSnakeCase = (text?: string | null): string =>
  (text ?? '').toLowerCase().split('_').map(capitalize).join(' ');
