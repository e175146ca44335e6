/** Shorter and longer texts stand out nowhere. */
const SHORTEST = 3;
const LONGEST = 10;

/** A text in pieces: where what was typed occurs in it, in any letter case, and what lies between. */
export function getMatchedStringArray({
  inputString,
  matcher,
}: {
  inputString: string;
  matcher: string;
}): {splitString: string; matched: boolean}[] {
  if (matcher.length < SHORTEST || matcher.length > LONGEST)
    return [{splitString: inputString, matched: false}];
  const typed = new RegExp(`(${matcher.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')})`, 'i');
  return inputString
    .split(typed)
    .map((splitString, index) => ({splitString, matched: index % 2 === 1}))
    .filter(({splitString}) => splitString);
}
