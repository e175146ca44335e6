import {type SellerCall} from '../../area';
import {plainPictureAddress} from '../../shop/pictures';
import {type Claim, claimFor, isEligible, refusalOf, statusOf} from './claims';
import {type ReturnLine} from './returnLines';

/** A return as the app gets it, wherever one is picked to claim for. */
export function lineReply(line: ReturnLine, {shop, origin}: SellerCall) {
  const {listing} = line;
  const claim = claimFor(shop, line);
  return {
    sku: listing.skuId,
    title: listing.product.title,
    order_item_id: line.itemId,
    order_id: line.orderId,
    quantity: line.quantity,
    completed_date: line.completedAt.toISOString(),
    shipment_expectation: line.expectation,
    auto_payout: line.isPaidByItself,
    seller_id: shop.seller.profile.seller_id,
    return_id: line.returnId,
    status: 'delivered',
    type: line.type,
    reason: line.reason,
    total_price: listing.price * line.quantity,
    product_image: plainPictureAddress(listing.product, origin),
    claim_eligible: isEligible(shop, line),
    claim_eligible_reason: claim ? line.refusal : refusalOf(line),
    claim_details: claim && {
      claim_id: claim.id,
      incident_id: claim.incident.reference,
      claim_amount: claim.amount,
      claim_status: statusOf(claim),
    },
  };
}

export function claimReply(claim: Claim, {origin}: SellerCall) {
  const {line, source, history} = claim;
  // What the marketplace lost in its own warehouse belongs to no order.
  const isOfWarehouse = source === 'WAREHOUSE_CLAIMS';
  return {
    claim_id: claim.id,
    status: statusOf(claim),
    claim_type: 'PAY',
    approved_amount: claim.amount,
    claim_amount: claim.amount,
    order_id: isOfWarehouse ? null : line.orderId,
    order_item_id: isOfWarehouse ? null : line.itemId,
    warehouse_code: isOfWarehouse ? 'BLR_NELAMANGALA_02' : null,
    sku: line.listing.skuId,
    product_image: plainPictureAddress(line.listing.product, origin),
    product_price: line.listing.price,
    unit_price: line.listing.price,
    product_details: line.listing.product.title,
    return_type: line.type,
    return_id: line.returnId,
    incident_id: claim.incident.reference,
    parent_incident_ids: claim.parent ? [claim.parent.reference] : [],
    created_at: history[0].at.toISOString(),
    updated_at: history[history.length - 1].at.toISOString(),
    claim_history: history.map(({status, at}) => ({status, updated_at: at.toISOString()})),
  };
}
