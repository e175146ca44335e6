import {useEffect} from 'react';
import {useGQLQuery} from '@/runtime/graphql';
import {changeRow} from '@/runtime/net';
import {rewards} from '../list/requests';
import {GET_REWARD_ADDITIONAL_DETAILS, GET_REWARDS_DETAILS} from './requests';

/** A reward, and what it has in common with others of its kind. */
export function useReward(rewardId: string) {
  const [details, {fetch: fetchDetails}] = useGQLQuery(GET_REWARDS_DETAILS, {
    variables: {rewardId},
    // The lists beneath may be older.
    onCompleted({rewards_getRewardsDetails: newest}) {
      if (newest) changeRow(rewards.concatenator, rewardId, () => newest);
    },
  });
  const reward = details.data?.rewards_getRewardsDetails;
  const rewardSubType = reward?.reward_summary?.reward_sub_type;
  const [common, {fetch: fetchCommon}] = useGQLQuery(GET_REWARD_ADDITIONAL_DETAILS, {lazy: true});
  useEffect(() => {
    if (rewardSubType) void fetchCommon({rewardSubType});
  }, [rewardSubType, fetchCommon]);

  const isMissing = !details.loading && !reward;
  const isComplete = reward && (common.data || !rewardSubType);
  return {
    reward,
    common: common.data?.rewards_getRewardsAdditionalDetails,
    request: {
      loading: !isMissing && !common.error && !isComplete,
      error: isMissing || common.error,
      data: isComplete || undefined,
      reload: () => (isMissing ? fetchDetails() : fetchCommon({rewardSubType})),
    },
  };
}
