import {putStock} from '@/kits/insightUpdate';
import {
  fetchListing,
  listingLists,
  type ListingRecommendation,
  type ListingRecord,
  putRecommendation,
  renewInLists,
  stockOf,
} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {fetchWarehouses} from '@/kits/pickupLocations';
import {dealtWith} from '@/kits/recommendations';
import {changeRow, readReply, serverWords, useLoad} from '@/runtime/net';
import {useCardActions} from '@/ui/lists';
import {showToast, snackbar} from '@/ui/overlays';
import {choose} from '@/ui/select';
import {type ApplyRecommendation} from './ListingCardList';

const REASON = 'Price update via my listing ALL tab mobile';

const {PRICE_RECOMMENDATION, STOCK_RECOMMENDATION} = targets;
const report = (target: string) => ListingsListTracker.target(target).click();

/** Resolves to whether it was applied. */
type Apply = (...recommended: Parameters<ApplyRecommendation>) => Promise<boolean>;

/** On a slow line it would go on being offered until the list has been asked for again. */
const withdraw = ({key}: ListingRecord, advice: ListingRecommendation) =>
  changeRow(listingLists, key, listing => ({
    ...listing,
    recommendations: listing.recommendations?.filter(other => other.key !== advice.key),
  }));

/** What its warehouses hold together, and no advice: a late record would bring back what was just applied. */
const fetchFigures = async (id: string) =>
  readReply(await fetchListing(id), ({key, panels}) => ({key, panels}));

/** Applies what is recommended for a listing, from its card. */
export function useRecommendations() {
  const warehouses = useLoad(fetchWarehouses);
  const {run} = useCardActions();

  /** A second tap sends nothing; what is applied to other listings meanwhile goes its own way. */
  const once =
    (apply: Apply): ApplyRecommendation =>
    (listing, recommendation) =>
      run(`${recommendation.type} ${listing.key}`, async () => {
        if (!(await apply(listing, recommendation))) return;
        withdraw(listing, recommendation);
        if (recommendation.type !== 'STOCK') return;
        dealtWith('inventory_recommendation').add(listing.key);
        void renewInLists(listing.key, fetchFigures);
      });

  const applyPrice = once(async (listing, recommendation) => {
    report(PRICE_RECOMMENDATION.APPLY);
    const {error} = await putRecommendation(listing, recommendation, REASON);
    showToast(
      error
        ? serverWords(error, 'Something went wrong!')
        : 'Recommendation Applied. Changes will be reflected on the app in sometime.',
    );
    return !error;
  });

  const applyStock = once(async (listing, recommendation) => {
    report(STOCK_RECOMMENDATION.APPLY);
    const known = warehouses.data ?? [];
    const locations = known.length > 0 ? known : (await fetchWarehouses()).data;
    if (!locations?.length) {
      showToast('Something went wrong. Please Retry');
      return false;
    }
    const warehouse = await choose({title: 'Select warehouse', options: locations});
    if (!warehouse) return false;
    const {error} = await putStock({
      insightId: recommendation.key,
      superType: recommendation.modelType ?? '',
      listingId: recommendation.entityId ?? '',
      stock: String(recommendation.value),
      stockBefore: stockOf(listing),
      reason: 'Listing Stock Upfront Update in All Listings  - via Mobile App',
      listingDrr: recommendation.listingDrr ?? '',
      locationId: warehouse.id,
      skuId: listing.skuId,
      productId: listing.osn,
    });
    if (error) {
      report(STOCK_RECOMMENDATION.FAILED);
      snackbar.show({text: serverWords(error, 'Something went wrong'), error, duration: 'medium'});
    } else {
      report(STOCK_RECOMMENDATION.APPLIED);
      snackbar.show({text: 'Stock updated successfully', variant: 'positive'});
    }
    return !error;
  });

  return {applyPrice, applyStock};
}
