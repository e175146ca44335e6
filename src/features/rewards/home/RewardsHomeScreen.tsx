import {useEffect, useState} from 'react';
import {useGQLQuery} from '@/runtime/graphql';
import {useChosen} from '@/runtime/util';
import {withCount} from '@/ui/format';
import {AppNavigationBar, TitledPage} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {RewardsList} from '../list/RewardsList';
import {RewardFilters} from './RewardFilters';
import {GET_REWARDS_COUNT} from './requests';
import {type RewardStatus} from './requests.types';
import {endVisit, isWelcomed} from './welcome';
import {WelcomeCard} from './WelcomeCard';

/** The rewards of one state. Finished ones are not sorted into kinds. */
function Rewards({status}: {status: RewardStatus}) {
  const [viewType, setViewType] = useState<string>();
  return (
    <>
      {status !== 'RESULTS' && (
        <RewardFilters status={status} chosen={viewType} choose={setViewType} />
      )}
      <RewardsList status={status} viewType={viewType ?? 'ALL'} />
    </>
  );
}

/** What a seller can win, has joined and has won. */
export default function RewardsHomeScreen() {
  const [{data, loading, error}, {fetch}] = useGQLQuery(GET_REWARDS_COUNT);
  const [showsWelcome] = useState(isWelcomed);
  useEffect(() => endVisit, []);

  const tabs = data?.rewards_getRewardsCount ?? [];
  const routes = tabs.map(({tab, label, count}) => ({
    key: tab,
    title: withCount(label, count),
  }));
  const [inFront, choose] = useChosen(routes.map(({key}) => key));
  return (
    <TitledPage
      title="Rewards"
      bar={<AppNavigationBar title="Rewards" />}
      request={{loading: loading && !data, error, data, reload: fetch}}>
      {showsWelcome && <WelcomeCard />}
      {routes.length > 0 && (
        <CustomTabView
          theme="secondary"
          navigationState={{
            index: routes.findIndex(({key}) => key === inFront),
            routes,
            isScrollEnabled: true,
          }}
          onIndexChange={index => choose(routes[index].key)}
          // Each visit of a tab begins with all its rewards.
          renderScene={({route: {key}}) => key === inFront && <Rewards status={key} />}
        />
      )}
    </TitledPage>
  );
}
