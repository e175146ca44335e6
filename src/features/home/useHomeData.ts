import isEqual from 'fast-deep-equal';
import {useState} from 'react';
import {useGQLQuery} from '@/runtime/graphql';
import {useRenewal} from '@/runtime/renewal';
import {createUserPersistedStore} from '@/runtime/storage';
import {GET_META_DATA} from './requests';
import {type HomepageWidget} from './requests.types';

/** What the dashboard showed the last time: the next start begins with it, whatever the network does. */
const lastHome = createUserPersistedStore<{widgets?: readonly HomepageWidget[]}>({
  storageKey: 'HOME',
  initialState: {},
});

/** Which widgets the server shows this seller. They stay when a refresh fails. */
export function useHomeData() {
  const [kept] = useState(() => lastHome.getState().widgets);
  const [{data, error, loading, refetching}, {fetch}] = useGQLQuery(GET_META_DATA, {
    onCompleted({homepageMetaData, sellerState}) {
      const list = sellerState === 'ONBOARDING' ? null : homepageMetaData?.widgets;
      // An odd list is no start for the next time.
      const widgets = list?.every(Boolean) ? list : undefined;
      if (!isEqual(widgets, lastHome.getState().widgets)) lastHome.setState({widgets});
    },
  });
  const isOnboarding = data?.sellerState === 'ONBOARDING';
  // The shop opens on the web, or by the marketplace's word: each look may find it open.
  useRenewal(() => (isOnboarding ? fetch() : undefined), isOnboarding);
  return [
    {
      widgets: data ? data.homepageMetaData?.widgets : kept,
      /** There was no answer since the app began. */
      isStarting: !data,
      hasFailed: Boolean(error),
      isOnboarding,
      loading,
      refreshing: refetching,
    },
    {refresh: fetch},
  ] as const;
}
