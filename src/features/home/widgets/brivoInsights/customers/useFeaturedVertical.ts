import {useEffect, useState} from 'react';
import {asyncStore} from '@/platform/asyncStore';

const KEY = 'ASPVertical';

/** One that is featured stays so for as long as the marketplace has news of it. */
async function choose(verticals: readonly string[]): Promise<string> {
  const stored = (await asyncStore.getItem(KEY)) ?? '';
  if (verticals.length === 0 || verticals.includes(stored)) return stored;
  const chosen = stored ? verticals[0] : verticals[Math.floor(Math.random() * verticals.length)];
  void asyncStore.setItem(KEY, chosen);
  return chosen;
}

/** The kind of product that the insights speak of first; empty until one is chosen. */
export function useFeaturedVertical(verticals: readonly string[]): string {
  const [featured, setFeatured] = useState('');
  const names = verticals.join();
  useEffect(() => {
    let isCurrent = true;
    choose(names ? names.split(',') : []).then(
      vertical => isCurrent && setFeatured(vertical),
      () => {}, // Without the store nothing is featured.
    );
    return () => {
      isCurrent = false;
    };
  }, [names]);
  return featured;
}
