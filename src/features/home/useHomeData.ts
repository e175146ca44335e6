import {useGQLQuery} from '@/runtime/graphql';
import {GET_META_DATA} from './requests';

/** Which widgets the server shows this seller. They stay when a refresh fails. */
export function useHomeData() {
  const [{data, loading, refetching}, {fetch}] = useGQLQuery(GET_META_DATA);
  return [
    {
      widgets: data?.homepageMetaData?.widgets,
      isOnboarding: data?.sellerState === 'ONBOARDING',
      loading,
      refreshing: refetching,
    },
    {refresh: fetch},
  ] as const;
}
