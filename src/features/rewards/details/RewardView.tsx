import {type ReactNode, useState} from 'react';
import {ScrollView, View} from 'react-native';
import {CollapsibleTabView, useCollapsingScroll} from '@/ui/tabs';
import {type RewardDetails} from './requests.types';
import {RewardHead} from './RewardHead';
import {RewardProgress} from './RewardProgress';
import {type AdditionalDetails, RewardRules} from './RewardRules';

/** In these states the seller has something to follow. */
const followed = ['ONGOING', 'AWAITING_RESULTS', 'NOT_QUALIFIED', 'PAYMENT_COMPLETED'];

const tabs = [
  {key: 'progress', title: 'Your Progress'},
  {key: 'details', title: 'Details'},
];

interface RewardViewProps {
  reward: RewardDetails;
  questions: AdditionalDetails['faq'] | undefined;
}

/** One reward in full; once it runs, the seller's progress comes first. */
export function RewardView({reward, questions}: RewardViewProps) {
  const [index, setIndex] = useState(0);
  const head = <RewardHead reward={reward} />;
  const rules = <RewardRules reward={reward} questions={questions} />;
  return followed.includes(reward.reward_summary?.display_status ?? '') ? (
    <CollapsibleTabView
      header={head}
      theme="secondary"
      navigationState={{index, routes: tabs}}
      onIndexChange={setIndex}
      renderScene={({route: {key}}) => (
        <TabContent>{key === 'details' ? rules : <RewardProgress reward={reward} />}</TabContent>
      )}
    />
  ) : (
    <ScrollView>
      {head}
      {rules}
    </ScrollView>
  );
}

const TabContent = ({children}: {children: ReactNode}) => (
  <ScrollView {...useCollapsingScroll()}>
    <View>{children}</View>
  </ScrollView>
);
