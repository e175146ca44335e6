import {type AverageSettlement, type PriceInsight} from './requests.types';

type Settlement = Omit<AverageSettlement, 'zone_level_splits'> & {
  zone_level_splits:
    | (NonNullable<AverageSettlement['zone_level_splits']>[number] & {
        /** In percent. */
        order_share?: number | null;
      })[]
    | null;
};

type Figures = NonNullable<PriceInsight['insight_attributes']> & {
  value_tags?: string[] | null;
  group_id?: string | null;
};

/** A recommended price. Some lists ask for more of it than others. */
export type PriceReco = Omit<
  PriceInsight,
  'insight_attributes' | 'average_settlement_calc_attributes'
> & {
  insight_attributes: Figures | null;
  average_settlement_calc_attributes: Settlement | null;
};

export type {Settlement as AverageSettlement};

/** A badge that buyers see on listings with a good price. */
export interface ValueTagConfig {
  valueTagsDisplayInfo?:
    | {
        tagKey: string;
        displayName: string;
        isEventTag?: boolean | null;
        valueTagIcon?: string | null;
        valueTagIconFallback?: string | null;
      }[]
    | null;
}
