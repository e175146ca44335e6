import {gql} from '@/runtime/graphql';

/** What a card shows of a reward. Days come as "2027-01-14". */
export const REWARD = gql`
  fragment Reward on RewardsReward {
    id
    reward_type
    reward_summary {
      ...RewardSummary
    }
  }
  fragment RewardSummary on RewardsSummary {
    id
    name
    image
    status
    display_status
    display_status_text
    reward_aggregates
    reward_display_type
    start_date
    end_date
    deadline_text
    deadline_threshold
    saved
    not_interested
    shutdown_text
    shutdown_date
  }
`;
