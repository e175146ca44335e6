// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

export type Reward = {id: string; reward_type: string | null; reward_summary: RewardSummary | null};

export type RewardSummary = {
  id: string;
  name: string | null;
  image: string | null;
  status: string | null;
  display_status: string | null;
  display_status_text: string | null;
  reward_aggregates: string | null;
  reward_display_type: string | null;
  start_date: string | null;
  end_date: string | null;
  deadline_text: string | null;
  deadline_threshold: number | null;
  saved: boolean | null;
  not_interested: boolean | null;
  shutdown_text: string | null;
  shutdown_date: string | null;
};
