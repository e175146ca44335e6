/** Support also writes a missing id as a word. */
export const isUndefined = (value: unknown): boolean =>
  value == null || value === 'undefined' || value === 'null';
