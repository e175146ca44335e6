import {type ValueTag} from '@/kits/insightSearch';
import {type Optional} from '@/runtime/net';
import {type FoundPriceInsight, type PriceAdvice, type PriceInsight} from './requests.types';

type Attributes = 'enriched_attributes' | 'insight_attributes' | 'misc_attributes';

/** A recommended price. Some lists ask for more of it than others. */
export type PriceReco = Omit<PriceAdvice, Attributes> & {
  [Name in Attributes]: Optional<
    NonNullable<PriceInsight[Name]> & NonNullable<FoundPriceInsight[Name]>
  > | null;
};

/** What is known of the badges that buyers see on listings with a good price. */
export interface ValueTagConfig {
  valueTagsDisplayInfo: (ValueTag & {isEventTag: boolean | null})[] | null;
}
