import {type Optional} from '@/runtime/net';
import {type FoundPriceInsight, type PriceAdvice, type PriceInsight} from './requests.types';

type Attributes = 'enriched_attributes' | 'insight_attributes' | 'misc_attributes';

/** A recommended price. Some lists ask for more of it than others. */
export type PriceReco = PriceAdvice & {
  [Name in Attributes]: Optional<
    NonNullable<PriceInsight[Name]> & NonNullable<FoundPriceInsight[Name]>
  > | null;
};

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
