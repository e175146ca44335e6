/** The part of the GraphQL schema about rewards. Dates are days: "2027-01-14". */
export const schema = /* GraphQL */ `
  extend type Query {
    rewards_getRewardsCount: [RewardsTab!]
    rewards_getFiltersForStatus(rewardStatus: RewardStatus): RewardsFilters
    rewards_getRewardsList(
      reward_status: String
      view_type: String
      limit: Int
      page: Int
    ): RewardsList
    rewards_getRewardsDetails(rewardId: String): RewardsReward
    rewards_getRewardsAdditionalDetails(rewardSubType: String): RewardsAdditionalDetails
  }
  extend type Mutation {
    rewards_saveOrNotInterestedReward(
      rewardId: String
      saved: Boolean
      not_interested: Boolean
    ): RewardsUpdateResponse
    rewards_optInReward(rewardId: String): RewardsUpdateResponse
  }

  enum RewardStatus {
    AVAILABLE
    JOINED
    RESULTS
  }
  type RewardsTab {
    tab: RewardStatus!
    label: String!
    count: Int
  }
  type RewardsFilters {
    primary_filters: [RewardsFilter!]
    secondary_filters: [RewardsFilter!]
  }
  type RewardsFilter {
    filter: String!
    label: String!
  }

  type RewardsList {
    has_more: Boolean
    list: [RewardsReward!]
  }
  interface RewardsReward {
    id: ID!
    seller_id: String
    reward_type: String
    last_updated_text: String
    reward_summary: RewardsSummary
    payout_terms: [RewardsText!]
    reward_criteria: RewardsCriteria
    rewards_callout_info: RewardsCallout
  }
  type PricingRewards implements RewardsReward {
    id: ID!
    seller_id: String
    reward_type: String
    last_updated_text: String
    reward_summary: RewardsSummary
    payout_terms: [RewardsText!]
    reward_criteria: RewardsCriteria
    rewards_callout_info: RewardsCallout
    progress: [RewardsPricingProgress!]
  }
  type TrameloRewards implements RewardsReward {
    id: ID!
    seller_id: String
    reward_type: String
    last_updated_text: String
    reward_summary: RewardsSummary
    payout_terms: [RewardsText!]
    reward_criteria: RewardsCriteria
    rewards_callout_info: RewardsCallout
    progress: [RewardsTrameloProgress!]
  }
  type RewardsSummary {
    id: ID!
    name: String
    title: String
    image: String
    reward_type: String
    reward_display_type: String
    status: String
    seller_reward_status: String
    display_status: String
    display_status_text: String
    reward_aggregates: String
    reward_sub_type: String
    optin_status: String
    optin_end_date: String
    start_date: String
    end_date: String
    deadline_text: String
    deadline_threshold: Int
    saved: Boolean
    not_interested: Boolean
    shutdown_text: String
    shutdown_date: String
    payout_date: String
    payout_text: String
    payout_disclaimer_text: String
  }
  type RewardsText {
    text: String
  }
  type RewardsCriteria {
    criteria_list: [RewardsText!]
  }
  type RewardsCallout {
    text: String
    type: String
  }
  type RewardsPricingProgress {
    header: String
    count: String
    description: RewardsProgressNote
  }
  type RewardsProgressNote {
    text: String
    type: String
    status: String
  }
  type RewardsTrameloProgress {
    level: String
    status: String
    display_text: String
  }
  type RewardsAdditionalDetails {
    reward_sub_type: String
    tnc: String
    faq: [RewardsQuestion!]
  }
  type RewardsQuestion {
    question: String
    answer: String
  }

  union RewardsUpdateResponse = RewardsUpdateSuccessResponse | RewardsUpdateFailureResponse
  type RewardsUpdateSuccessResponse {
    cache_data: [RewardsChangedLists!]
    details: RewardsReward
  }
  type RewardsChangedLists {
    status: String
    view_type: [String!]
    method: String
  }
  type RewardsUpdateFailureResponse {
    error: String
    message: String
  }
`;
