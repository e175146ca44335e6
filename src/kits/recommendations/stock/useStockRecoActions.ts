import {putStock, stockRejection, updateInsight} from '@/kits/insightUpdate';
import {fetchWarehouses} from '@/kits/pickupLocations';
import {type PageTracker} from '@/runtime/analytics';
import {serverWords, useLoad} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {snackbar} from '@/ui/overlays';
import {stockTargets} from '../growthTargets';
import {useInsightActions} from '../useInsightActions';
import {type StockInsight} from './requests.types';
import {stockInsights} from './stockInsights';

/** What sellers do about a recommended stock. The warehouses are asked for once for all cards. */
export function useStockRecoActions(tag: string, tracker: PageTracker) {
  const [{navigation}, {goToGrowth}] = useAppNavigator();
  const warehouses = useLoad(fetchWarehouses);
  const cards = useInsightActions('inventory_recommendation', tag, stockInsights.list);

  const eventsOf = ({product_attributes, enriched_attributes}: StockInsight) => {
    const productId = product_attributes?.entityViews?.[0]?.view?.product_id;
    const params = {productId, skuId: enriched_attributes?.sku_id};
    return (name: keyof typeof stockTargets) =>
      tracker.target(`${tag}_${stockTargets[name]}`, '', params);
  };

  const tell = async (
    insight: StockInsight,
    answer: ReturnType<typeof updateInsight>,
    success?: string,
  ) => {
    const {error} = await answer;
    if (error) {
      snackbar.show({text: serverWords(error, 'Something went wrong'), error, duration: 'medium'});
      eventsOf(insight)('failed').failure();
      return false;
    }
    if (success) {
      snackbar.show({text: success, variant: 'positive', duration: 'short'});
      eventsOf(insight)('success').success();
    }
    return true;
  };

  const setStock = (insight: StockInsight, locationId: string, stock: number) => {
    const {id, entity_id, insight_super_type, enriched_attributes, insight_attributes} = insight;
    const answer = putStock({
      insightId: id,
      superType: insight_super_type,
      listingId: entity_id,
      stock,
      stockBefore: enriched_attributes?.stock,
      reason: 'Listing Stock Update in Zentiq - via Mobile App',
      listingDrr: insight_attributes?.listing_drr,
      locationId,
      skuId: enriched_attributes?.sku_id,
      productId: insight.product_attributes?.entityViews?.[0]?.view?.product_id,
    });
    return tell(insight, answer, 'Stock updated successfully');
  };

  const update = (insight: StockInsight) => {
    const onSubmit = (locationId: string, stock: number) => {
      eventsOf(insight)('updateStock').click();
      void cards.run(insight.entity_id, () => setStock(insight, locationId, stock));
    };
    const params = {data: insight, onSubmit, recoListPageTracker: tracker};
    goToGrowth({screen: 'UpdateStock', params});
  };

  return {
    cards,
    update,

    /** At once where there is nothing to choose; else on the screen that asks for the rest. */
    accept(insight: StockInsight) {
      void cards.run(insight.entity_id, async () => {
        const {data} = warehouses.data ? warehouses : await fetchWarehouses();
        const stock = insight.enriched_attributes?.recommended_stock;
        if (!data || data.length > 1 || stock == null) {
          // A seller who has gone on meanwhile stays there.
          if (navigation.isFocused()) update(insight);
          return false;
        }
        eventsOf(insight)('accept').click();
        return setStock(insight, data.at(0)?.id ?? '', stock);
      });
    },

    reportIgnore: (insight: StockInsight) => eventsOf(insight)('ignore').click(),
    ignore: (insight: StockInsight, reason: string) =>
      void cards.run(insight.entity_id, () =>
        tell(insight, updateInsight(stockRejection(insight, reason))),
      ),
  };
}
