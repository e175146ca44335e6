/** A text in pieces: where what was typed occurs in it, in any letter case, and what lies between. */
export function getMatchedStringArray({
  inputString,
  matcher,
  minMatch = 3,
  maxMatch = 10,
}: {
  inputString: string;
  matcher: string;
  minMatch?: number;
  maxMatch?: number;
}): {splitString: string; matched: boolean}[] {
  if (matcher.length < minMatch || matcher.length > maxMatch)
    return [{splitString: inputString, matched: false}];
  const typed = new RegExp(`(${matcher.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')})`, 'i');
  return inputString
    .split(typed)
    .map((splitString, index) => ({splitString, matched: index % 2 === 1}))
    .filter(({splitString}) => splitString);
}
