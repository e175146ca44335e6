/** A value as one segment of a path, whatever it holds. */
function segment(value: string | number): string {
  const encoded = encodeURIComponent(value);
  // "." and ".." walk through the path even when encoded; encoded twice they are an unknown id.
  return /^\.{1,2}$/.test(encoded) ? encoded.replaceAll('.', '%252E') : encoded;
}

/**
 * A path with values written into it: apiPath`orders/shipments/${id}/label`. Ids also come from
 * links; none may turn the call to another address.
 */
export const apiPath = (texts: TemplateStringsArray, ...values: (string | number)[]): string =>
  String.raw({raw: texts}, ...values.map(segment));
