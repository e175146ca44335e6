/** Without its mark-up, which becomes nothing, and its entities, which become blanks. */
export const stripTags = (html: string): string =>
  html.replace(/<[^>]*>/g, '').replace(/&[a-z0-9#]+;/gi, ' ');

/** A message in one run of plain text, as its beginning is shown. */
export const extractTextFromHTML = (html: string): string => stripTags(html.replaceAll('\n', ' '));

/** What the seller typed, for a message that is read as HTML. */
export const escapeHtml = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
