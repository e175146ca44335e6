import {appLink, urgentOrders} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {rupees} from '../../texts';
import {smartShipmentsOf} from '../smartOrders/orders';
import {placesOf} from '../../shop/places';
import {openWork, recentSales} from '../../shop/sales';

const figure = (key: string, display_text: string, value: string, path?: string) => ({
  key,
  display_text,
  value,
  cta: path ? {link: appLink(path), action: 'OPEN'} : null,
});

/**
 * Only sellers in the warehouse programme have these. They are a group of their own: three figures beside
 * each other leave no room for their names. Counted is what the page begins with that they open.
 */
function warehouseFigures(shop: Shop) {
  if (!shop.seller.profile.metadata?.instance_list?.length) return [];
  const [mainPlace] = placesOf(shop);
  const current = smartShipmentsOf(shop).filter(
    ({placeId, stage}) => placeId === mainPlace.id && stage !== 'upcoming',
  );
  const data = [figure('smart', 'Smart Orders', String(current.length), 'smart-orders')];
  return [{title: 'Warehouse', group_id: 'warehouse', data}];
}

/** What the shop does today, and what it has sold lately. */
export const figures: Area = {
  rootFields: {
    homepageGroupedKpis(_: object, {shop}: SellerCall) {
      const {units, amount} = recentSales(shop, 1)[0];
      const {toPack, toHandOver} = openWork(shop);
      return {
        kpis: [
          {
            title: 'Sales',
            group_id: 'sales',
            data: [
              figure('amount', 'Gross Revenue', rupees(amount), 'payments'),
              figure('units', 'Units Sold', String(units)),
            ],
          },
          {
            title: 'Dispatch',
            group_id: 'orders',
            data: [
              figure('to_pack', 'To Pack', String(toPack), 'orders?tab=pending'),
              figure('to_hand_over', 'To Hand Over', String(toHandOver), urgentOrders),
            ],
          },
          ...warehouseFigures(shop),
        ],
      };
    },

    getHomepageGraphData: (_: object, {shop}: SellerCall) => ({
      // Two weeks that share a day.
      data: recentSales(shop, 13).map(({day, units, amount}) => ({
        gross_amount: amount,
        gross_units: units,
        timestamp: day.format('YYYY-MM-DDTHH:mm:ss'),
      })),
    }),
  },

  schema: /* GraphQL */ `
    extend type Query {
      homepageGroupedKpis: HomeKpis
      getHomepageGraphData: HomeGraph
    }
    type HomeKpis {
      kpis: [HomeKpiGroup!]
    }
    type HomeKpiGroup {
      title: String
      group_id: String!
      data: [HomeKpi!]!
    }
    type HomeKpi {
      key: String!
      display_text: String
      value: String
      cta: HomepageCta
    }
    type HomeGraph {
      data: [HomeDaySales!]
    }
    type HomeDaySales {
      gross_amount: Float
      gross_units: Int
      timestamp: String!
    }
  `,
};
