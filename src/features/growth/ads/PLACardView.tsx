import {type AdsInsight, productOf, RecoCard} from '@/kits/recommendations';
import {addCommas, capitalizeSnakeCase, rupees} from '@/ui/format';

interface PLACardViewProps {
  data: AdsInsight;
  selected: boolean;
  onSelectionChange: () => void;
}

const conversionRate = (sales?: number | null, views?: number | null) =>
  sales && views ? `${((sales * 100) / views).toFixed(2)}%` : '--';

/** How a product sells that could be advertised. A press anywhere picks it. */
export function PLACardView({data, selected, onSelectionChange}: PLACardViewProps) {
  const {category, sku_id, stock, orvanta_selling_price, units_sale_of_product} =
    data.enriched_attributes ?? {};
  const views = data.insight_attributes?.ppv;
  return (
    <RecoCard
      {...productOf(data)}
      selected={selected}
      onSelectionChange={onSelectionChange}
      onPress={onSelectionChange}
      lineItems={[
        {label: 'Category', value: capitalizeSnakeCase(category)},
        {label: 'SKU ID', value: sku_id},
        {label: 'Stock', value: stock ?? '--'},
        {label: 'Listing Price', value: rupees(orvanta_selling_price)},
        {label: 'Product Views', value: addCommas(views) || '--'},
        {label: 'Sales Units', value: addCommas(units_sale_of_product) || '--'},
        {label: 'Conversion Rate', value: conversionRate(units_sale_of_product, views)},
      ]}
    />
  );
}
