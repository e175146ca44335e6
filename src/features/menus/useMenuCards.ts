import {useEffect, useState} from 'react';
import {type CardConfig} from '@/kits/serverTiles';
import {useGQLQuery} from '@/runtime/graphql';
import {type MenuQuery} from './requests';

const PATIENCE = 30_000;

/** The server's cards. The built-in ones stand in for a menu that fails, is missing or hangs. */
export function useMenuCards(query: MenuQuery, builtIn: readonly CardConfig[]) {
  const [{data, loading}] = useGQLQuery(query, {stands: true});
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    if (!loading) return;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [loading]);

  const isWaiting = loading && !isLate;
  return data?.menu?.items ?? (isWaiting ? undefined : builtIn);
}
