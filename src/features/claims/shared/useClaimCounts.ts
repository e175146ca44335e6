import {useGQLQuery} from '@/runtime/graphql';
import {GET_CLAIM_COUNTS} from './requests';

/** How many claims there are in each bucket. */
export function useClaimCounts() {
  const [{data, ...state}, {fetch}] = useGQLQuery(GET_CLAIM_COUNTS);
  const {seller_claims, auto_processed_claims} = data?.getClaimCounts ?? {};
  const counts = Object.fromEntries([
    ['ALL', seller_claims?.total],
    ...(seller_claims?.state_counts ?? []).map(({state, count}) => [state, count]),
    ...(auto_processed_claims ?? []).map(({source, count}) => [source, count]),
  ]) as Record<string, number | null | undefined>;
  return {...state, data, reload: fetch, countOf: (bucket: string) => counts[bucket] ?? 0};
}
