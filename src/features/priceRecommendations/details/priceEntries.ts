import {type AverageSettlement, type PriceReco, useSellerTier} from '@/kits/recommendations';
import {PartnerContext} from '@/kits/settlement';
import {useLoadOnce} from '@/runtime/net';
import {fetchAverageSettlement} from './requests';
import {targets} from './targets';
import {useAmount} from './useAmount';

/** What the seller types, and what comes of it. All of it belongs to what was typed last. */
export interface PriceEntry {
  label: string;
  /** What a text submitted from the keyboard is reported as. */
  target: string;
  input: ReturnType<typeof useAmount>;
  result: {
    label: string;
    /** Stands for the whole average. */
    figure: 'settlement_value' | 'selling_price';
    loading: boolean;
    average: AverageSettlement | null;
  };
  /** To accept; nothing while it is not known. */
  price?: number | null;
  canAccept: boolean;
  /** The settlements that the recommendation allows. */
  range?: {lower: number; upper: number; isOutside: boolean};
  /** The range keeps its room until it comes: what stands below stays under the finger. */
  awaitsRange?: boolean;
  /** Some figure did not load. */
  hasFailed: boolean;
  askAgain: () => void;
}

/** The seller types a price, and sees what it brings in. */
export function useListingPriceEntry({entity_id, insight_attributes}: PriceReco): PriceEntry {
  const tier = useSellerTier();
  const input = useAmount('New Listing Price', insight_attributes?.recommended_osp);
  const price = input.amount;
  const question = {listing_id: entity_id, selling_price: price};
  const average = useLoadOnce(
    fetchAverageSettlement,
    tier,
    input.isTyping || price === null ? null : question,
  );
  return {
    label: 'New Listing Price',
    target: targets.LISTING_PRICE,
    input,
    result: {
      label: 'Expected Avg Settlement:',
      figure: 'settlement_value',
      loading: input.isTyping || average.loading,
      average: average.data,
    },
    price,
    canAccept: price !== null,
    hasFailed: !!average.error,
    askAgain: () => void average.reload(),
  };
}

/** The seller types what should reach the bank, and sees which price that needs. */
export function useSettlementEntry(
  {entity_id: listing_id, insight_attributes, average_settlement_calc_attributes}: PriceReco,
  partner_context: PartnerContext,
): PriceEntry {
  const tier = useSellerTier();
  const recommended = average_settlement_calc_attributes;
  const input = useAmount('New Settlement Price', recommended?.settlement_value);
  const {reco_osp_from, reco_osp_to, recommended_osp} = insight_attributes ?? {};
  const lowest = useLoadOnce(fetchAverageSettlement, tier, {
    listing_id,
    selling_price: Number(reco_osp_from),
  });
  const highest = useLoadOnce(fetchAverageSettlement, tier, {
    listing_id,
    selling_price: Number(reco_osp_to),
  });

  // The recommendation says itself what it brings in.
  const isRecommended = input.isUntouched && partner_context === PartnerContext.ORVANTA;
  const question = {
    listing_id,
    settlement_value: Number(input.text),
    type: 'reverse',
    partner_context,
  };
  const answer = useLoadOnce(
    fetchAverageSettlement,
    tier,
    input.isTyping || input.amount === null || isRecommended ? null : question,
  );
  const average =
    isRecommended && recommended
      ? {...recommended, selling_price: recommended_osp ?? null}
      : answer.data;
  const loading = input.isTyping || answer.loading;

  const [lower, upper] = [lowest, highest].map(({data}) => data?.settlement_value);
  const range =
    lower && upper
      ? {lower, upper, isOutside: !input.amount || input.amount < lower || input.amount > upper}
      : undefined;
  return {
    label: 'Update Bank Settlement',
    target: targets.SETTLEMENT_PRICE,
    input,
    result: {label: 'Listing Price:', figure: 'selling_price', loading, average},
    price: loading ? null : average?.selling_price,
    canAccept: !loading && !!average?.selling_price && !!range && !range.isOutside,
    range,
    awaitsRange: lowest.loading || highest.loading,
    hasFailed: !!(lowest.error || highest.error || answer.error),
    askAgain() {
      for (const load of [lowest, highest, answer]) if (load.error) void load.reload();
    },
  };
}
