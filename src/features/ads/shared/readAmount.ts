/** A typed amount or rate: a plain decimal number. Undefined for anything else, so that nobody pays by a guess. */
export function readAmount(text: string | undefined): number | undefined {
  const typed = text?.trim() ?? '';
  return /^(\d+\.?\d*|\.\d+)$/.test(typed) ? Number(typed) : undefined;
}
