import {useEffect, useEffectEvent} from 'react';
import {cacheEntry} from '@/runtime/net';

/**
 * What hardly ever changes, such as the groups of a seller's products: until the server has said it anew, the
 * last visit's answer stands for it.
 */
export function useLastKnown<Data>(id: string, data: Data | null): Data | null {
  const entry = cacheEntry<Data>({id, strategy: 'SWR', validity: '30d'}, []);
  const keep = useEffectEvent(() => data && entry.write(data));
  useEffect(() => void keep(), [id, data]);
  return data ?? entry.read() ?? null;
}
