import {type AdGroup, type CostModel, type PlacementBid} from '@/kits/ads';
import {type Placement, type Prices} from './records';

/** Sums of decimals are a little off: 0.1 + 0.2. */
export const toPaisa = (rupees: number): number => Number(rupees.toFixed(2));

/** A bid that is some percent higher or lower than another. */
export const applyCostVariation = (base: number, percentage = 0): number =>
  toPaisa(base + (percentage / 100) * base);

interface PriceUpdate {
  costModel: CostModel;
  prices: Prices | null;
  placements: readonly Placement[] | null;
  /** The bids so far were made for another cost model. */
  isReset?: boolean;
}

/** Gives each ad group the suggested bid, or return, where it has none of its own yet. */
export const withPrices = (
  adGroups: readonly AdGroup[],
  {costModel, prices, placements, isReset = false}: PriceUpdate,
): AdGroup[] =>
  adGroups.map(adGroup => {
    const price = prices?.[String(adGroup.commodityId)];
    if (!price && !isReset) return adGroup;
    const isCPC = costModel === 'CPC';
    const suggested = isCPC ? price?.pricingInfo?.indicativePrice : price?.roiInfo?.defaultRoi;
    const own = isReset ? null : adGroup.cost;
    const cost = own || (suggested ?? null);
    if (!isCPC) return {...adGroup, cost};

    const isNewCost = cost !== own;
    const bid = ({type, percentage, absoluteCost}: PlacementBid): PlacementBid => ({
      type,
      percentage: percentage ?? 0,
      absoluteCost:
        isNewCost || absoluteCost == null
          ? cost && applyCostVariation(cost, percentage ?? 0)
          : absoluteCost,
    });
    // Without the catalogue they stay open: it may come after the prices.
    return {...adGroup, cost, placements: (adGroup.placements ?? placements)?.map(bid)};
  });
