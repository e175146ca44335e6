/** Display words of a name such as "mobile_cover": "Mobile Cover". */
export const capitalizeSnakeCase = (text?: string | null): string =>
  (text ?? '')
    .toLowerCase()
    .split('_')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
