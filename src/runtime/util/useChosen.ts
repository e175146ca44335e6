import {useState} from 'react';

/**
 * Which of the things that a server lists is in front, by its key: `first`, until the seller chooses. It
 * stays there while others come and go; when it goes itself, `otherwise` takes its place.
 *
 *     const [tab, chooseTab] = useChosen(tabs.map(({key}) => key));
 */
export function useChosen(
  keys: readonly string[],
  first = keys.at(0),
  otherwise = keys.at(0),
): [key: string | undefined, choose: (key: string) => void] {
  const [chosen, choose] = useState<string>();
  const wanted = chosen ?? first;
  // Before the list has come nothing speaks against what is wanted.
  const key = keys.length === 0 || keys.some(known => known === wanted) ? wanted : otherwise;
  if (keys.length > 0 && key !== chosen) choose(key);
  return [key, choose];
}
