import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {listingsOf} from '../../shop/listings';
import {firstOf, soldBetween, sumOf} from '../../shop/sales';

/** What has come in by the products that the shop has added on advice in so many days. */
function impactOf(shop: Shop, days: number) {
  const every = days > 30 ? 8 : 24;
  const added = listingsOf(shop).filter((_, index) => index % every === 5);
  const sold = soldBetween(shop, firstOf(days));
  const onAdvice = sold.filter(({lines}) => added.includes(lines[0].listing));
  const {units, amount} = sumOf(onAdvice);
  const share = amount / sumOf(sold).amount || 0;
  return {count: added.length, units, amount, percentage: Math.round(share * 1000) / 10};
}

/** What the programme of recommended products does for the seller. */
export const selection: Area = {
  rootFields: {
    selection_getProductOpportunityImpact(_: object, {shop}: SellerCall) {
      const year = impactOf(shop, 365);
      const month = impactOf(shop, 30);
      return {
        listing_count: year.count,
        percentage_growth: year.percentage,
        units: year.units,
        gmv: year.amount,
        listing_count30d: month.count,
        units30d: month.units,
        gmv30d: month.amount,
      };
    },
  },
  schema: /* GraphQL */ `
    extend type Query {
      selection_getProductOpportunityImpact(body: GetOpportunityImpactBody): OrdersSelectionImpact
    }
    input GetOpportunityImpactBody {
      filters: [OpportunityFilter]
    }
    input OpportunityFilter {
      filter_type: String
      field_name: String
      values: [String]
    }
    type OrdersSelectionImpact {
      listing_count: Int
      percentage_growth: Float
      units: Int
      gmv: Float
      listing_count30d: Int
      units30d: Int
      gmv30d: Float
    }
  `,
};
