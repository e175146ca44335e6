import {type CardConfig} from '@/kits/serverTiles';
import {useGQLQuery} from '@/runtime/graphql';
import {type MenuQuery} from './requests';

/** The server's cards. The built-in ones stand in for a menu that fails, is missing or takes too long. */
export function useMenuCards(query: MenuQuery, builtIn: readonly CardConfig[]) {
  const [{data, loading}] = useGQLQuery(query, {stands: true});
  return data?.menu?.items ?? (loading ? undefined : builtIn);
}
