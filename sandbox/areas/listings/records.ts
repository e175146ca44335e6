import {type ListingRecord} from '@/kits/listings';
import {type SellerCall} from '../../area';
import {type Listing, stockOf} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {recommendationsFor} from '../insights/records';

const warnings: Partial<Record<Listing['status'], string>> = {
  INACTIVE: 'Buyers do not see this product.',
  ARCHIVED: 'You have archived this listing.',
  READY_FOR_ACTIVATION: 'Ready to sell: activate it to show it to buyers.',
  INACTIVATED_BY_ORVANTA: 'The pictures show another brand’s logo.',
};

export const fulfilmentNames: Record<Listing['fulfilment'], string> = {
  NON_OFS: 'Seller',
  OFS_LITE: 'Tallyo',
  OFS_AND_NON_OFS: 'Orvanta and Seller Only',
};

/** A listing as lists and the head of its own page sum it up. */
export function summaryOf(listing: Listing, {shop, origin}: SellerCall): ListingRecord {
  const {id, product, status, tier, quality, price} = listing;
  const warning = warnings[status];
  return {
    key: id,
    osn: product.osn,
    skuId: listing.skuId,
    title: product.title,
    brand: product.brand,
    vertical: product.vertical,
    status,
    lastModified: listing.changedAt.toISOString(),
    ...ratingOf(listing),
    lqsGrade: quality,
    listingTier: tier,
    isSurelaneEligible: tier === 'eligible',
    warnings: warning ? [warning] : [],
    recommendations: recommendationsFor(shop, listing).map(advice => ({
      ...advice,
      entityId: id,
      listingDrr: 2,
    })),
    imageUrl: pictureAddress(product, origin),
    mrp: listing.mrp,
    ssp: price,
    recommendedMinimumOrderQuantity: listing.minimumOrderAdvice?.quantity,
    recommendedMinoqOsp: listing.minimumOrderAdvice?.price,
    benefits: Math.round(price * 0.04),
    panels: [
      {key: 'ssp', title: 'Listing Price', value: price, currency: true},
      {key: 'stockDisplay', title: 'Stock', value: stockOf(listing)},
      {key: 'fulfilmentType', title: 'Fulfilment', value: fulfilmentNames[listing.fulfilment]},
    ],
  };
}

/** New products have no ratings yet. */
function ratingOf({product: {price, osn}}: Listing) {
  const reviews = (price * osn.length) % 173;
  if (reviews < 12) return {averageRating: 'null'};
  return {averageRating: (3.4 + (reviews % 16) / 10).toFixed(1), reviews};
}
