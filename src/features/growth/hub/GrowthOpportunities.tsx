import {useState} from 'react';
import {COHORTS_LIST, zentiqTargets} from '@/kits/recommendations';
import {PinnedTabView} from '@/ui/tabs';
import {RecoListTab} from './RecoListTab';

const cohorts = COHORTS_LIST.map(({filter_key, label}) => ({key: filter_key, title: label}));

interface GrowthOpportunitiesProps {
  /** The cohort to begin with; the first one when it is not known. */
  initialTag?: string;
  initialRecoType?: string;
}

/** Recommendations by how well the products sell. */
export function GrowthOpportunities({initialTag, initialRecoType}: GrowthOpportunitiesProps) {
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      cohorts.findIndex(({key}) => key === initialTag),
    ),
  );
  return (
    <PinnedTabView
      theme="secondary"
      navigationState={{index, routes: cohorts, isScrollEnabled: true}}
      onIndexChange={next => {
        zentiqTargets.target(cohorts[next].key).click();
        setIndex(next);
      }}
      renderScene={({route}) => <RecoListTab tag={route.key} initialRecoType={initialRecoType} />}
    />
  );
}
