import {type PriceReco} from '@/kits/recommendations';
import {type SelltementCalculatorArgsItem} from '@/runtime/graphql/inputs.types';

/** A sale at some price, as the calculator takes it; nothing where too little is known of the product. */
export function getSettlementEntity(
  {enriched_attributes, misc_attributes}: PriceReco,
  zorbel_tier: string,
  selling_price?: number | null,
): SelltementCalculatorArgsItem | null {
  if (!enriched_attributes || !misc_attributes) return null;
  const {product_id, vertical, service_profile} = enriched_attributes;
  const {hsn, packages, ...misc} = misc_attributes;
  if (!selling_price || !product_id || !hsn || !vertical || !service_profile || !zorbel_tier) {
    return null;
  }
  const {weight, dimensions} = packages?.[0] ?? {};
  const parcel = {
    length: dimensions?.length ?? 0,
    breadth: dimensions?.breadth ?? 0,
    height: dimensions?.height ?? 0,
    weight: weight ?? 0,
  };
  return {
    selling_price,
    isSurelane: misc.surelane ?? false,
    payment_type: 'prepaid',
    drop_shipped: misc.dropship ?? false,
    shipping_charge_local: misc.local_shipping_fee ?? 0,
    shipping_charge_zonal: misc.zonal_shipping_fee ?? 0,
    shipping_charge_national: misc.national_shipping_fee ?? 0,
    hsn,
    service_profile,
    ...parcel,
    group_name: 'calculator_gst',
    vertical,
    zorbel_tier,
    osn: product_id,
    packages: [parcel],
  };
}
