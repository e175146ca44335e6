import {GQLPaginatedList, useGQLPaginatedQuery} from '@/kits/pagedList';
import {useAppNavigator} from '@/shell/navigation';
import {Failure} from '@/ui/display';
import {RewardCard, RewardCardsLoader} from './RewardCard';
import {rewards} from './requests';

interface RewardsListProps {
  status: string;
  viewType: string;
}

/** The rewards of one state that a chip lets through, page by page. */
export function RewardsList({status, viewType}: RewardsListProps) {
  const list = useGQLPaginatedQuery(rewards);
  const [, {goToRewards}] = useAppNavigator();
  const filter = {reward_status: status, view_type: viewType};
  return (
    <GQLPaginatedList
      {...list}
      params={filter}
      LoaderComponent={RewardCardsLoader}
      ErrorComponent={
        <Failure error={list.request.error} onRetry={() => list.actions.refresh(filter)} />
      }
      contentContainerStyle={{paddingHorizontal: 16, paddingTop: 8}}
      renderItem={({item: {id, reward_summary}}) =>
        reward_summary && (
          <RewardCard
            id={id}
            summary={reward_summary}
            onPress={() => goToRewards({screen: 'RewardsDetail', params: {rewardId: id}})}
          />
        )
      }
    />
  );
}
