import {appLink, listingPath, urgentOrders} from '../../addresses';
import {type SellerCall} from '../../area';
import {kiteSale} from '../../shop/calendar';
import {catalogue, type Department} from '../../shop/catalogue';
import {highlightsOf} from '../../shop/highlights';
import {listingWith} from '../../shop/listings';
import {type Line} from '../../shop/shipment';
import {plainPictureAddress} from '../../shop/pictures';
import {counted} from '../../texts';
import {
  askedBackBetween,
  firstOf,
  openWork,
  ranking,
  recentSales,
  soldBetween,
  VISITS_FOR_A_SALE,
} from '../../shop/sales';
import {returnsOf} from '../../shop/returns';

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

const option = (display_name: string, query_param_value: string) => ({
  display_name,
  query_param_value,
});

const menuOfDays = (chosen: string) => ({
  query_param_key: 'period',
  default_filter_key: chosen,
  options: [option('Last 7 days', '7'), option('Last 13 days', '13')],
});

/** What an insight page is made of, by the name under which the app asks for it again. */
export const widgets: Record<string, (call: SellerCall) => object> = {
  OPEN_WORK({shop}) {
    const {late, toPack, toHandOver} = openWork(shop);
    return {
      widget_type: 'ALERT',
      alerts: [
        {
          widget_state: late ? 'CRITICAL' : 'INFO',
          heading: 'Late orders',
          label: 'Today',
          title: late
            ? `${counted(late, 'order is', 'orders are')} late`
            : 'Every order is on time',
          description: 'Late orders lower your service quality tier.',
          action_link: appLink(urgentOrders),
        },
        {
          widget_state: 'WARNING',
          heading: 'To pack',
          label: 'This week',
          title: `${counted(toPack, 'order waits', 'orders wait')} for you`,
          description: `${toHandOver} more packed, ready for the courier.`,
        },
      ],
    };
  },

  SAVINGS: ({shop, origin}) => ({
    widget_type: 'POTENTIAL_SAVINGS',
    primary_callout: 'Save ₹1,240 a month',
    secondary_callout: 'with pictures that show the real size: fewer buyers send things back.',
    image_url: plainPictureAddress(highlightsOf(shop).sold[0].product, origin, 96),
  }),

  SALES({shop, query: {period = '7', department = 'all'}}) {
    const {sells} = shop.seller;
    const products = department === 'all' ? undefined : catalogue[department as Department];
    const days = recentSales(shop, Number(period), products);
    const units = days.map(day => day.units);
    return {
      widget_type: 'DETAILS',
      title: 'Units sold',
      menu_filter: menuOfDays(period),
      button_filter: {
        query_param_key: 'department',
        default_filter_key: department,
        options: [option('All', 'all'), ...sells.map(name => option(capitalized(name), name))],
      },
      primary_callout: counted(
        units.reduce((sum, sold) => sum + sold, 0),
        'unit',
      ),
      secondary_callout: `in the last ${period} days`,
      ternary_callout: 'Shops like yours sold 12% more.',
      graph: {
        graph_type: 'BAR',
        yleft: {
          unit: 'Units',
          charts: [
            {
              chart_data: days.map(({day}, index) => ({
                label: day.format('D MMM'),
                data: units[index],
              })),
            },
          ],
        },
        x: {offset: days.length > 7 ? 2 : 1},
      },
      action: {action_label: 'See your listings', action_link: appLink('listings')},
      endpoint: {path: 'metrics/widget/SALES'},
    };
  },

  VISITS({shop, query: {period = '13'}}) {
    const days = recentSales(shop, Number(period));
    // Half of the buyers look a day before they buy: else both lines would lie on each other.
    const visitsOf = (units: number, index: number) =>
      ((units + (days[index + 1]?.units ?? units)) / 2) * VISITS_FOR_A_SALE;
    const series = (valueOf: (units: number, index: number) => number, more: object) => ({
      ...more,
      chart_data: days.map(({day, units}, index) => ({
        label: day.format('D MMM'),
        data: valueOf(units, index),
      })),
    });
    return {
      widget_type: 'DETAILS',
      title: 'From visits to orders',
      menu_filter: menuOfDays(period),
      graph: {
        graph_type: 'LINE',
        yleft: {
          unit: 'Visits',
          charts: [
            series(visitsOf, {
              legend: 'Your products',
              line_type: 'dashed',
            }),
            series((_units, index) => 90 + ((index * 7) % 5) * 6, {
              legend: 'Shops like yours',
              line_type: 'dotted',
            }),
          ],
        },
        yright: {
          unit: 'Orders',
          charts: [series(units => units, {legend: 'Your orders', line_type: 'dot_dash'})],
        },
        x: {offset: days.length > 7 ? 2 : 1, unit: 'Day'},
        description: 'A visit counts when a buyer opens the product.',
      },
      endpoint: {path: 'metrics/widget/VISITS'},
    };
  },

  RETURN_REASONS({shop}) {
    const returns = askedBackBetween(shop, firstOf(30));
    const reasons = [...new Set(returns.map(({reason}) => reason))];
    return {
      widget_type: 'DETAILS',
      title: 'Why buyers send things back',
      label: 'Last 30 days',
      graph: {
        graph_type: 'PIE',
        yleft: {
          unit: '% of returns',
          charts: [
            {
              chart_data: reasons.map(name => ({
                label: capitalized(name.replaceAll('_', ' ')),
                data: (returns.filter(({reason}) => reason === name).length / returns.length) * 100,
              })),
            },
          ],
        },
      },
    };
  },

  RATINGS: () => ({
    widget_type: 'RATINGS',
    title: 'Ratings',
    label: '218 buyers',
    ratings: [121, 52, 24, 8, 13].map((count, index) => ({name: String(5 - index), count})),
    action: {action_label: 'Read the reviews', action_link: appLink('performance/reviews')},
  }),

  MOST_RETURNED({shop, origin}) {
    const sold = soldBetween(shop, firstOf(90));
    const returns = returnsOf(shop).filter(({shipment}) => sold.includes(shipment));
    const idOf = ({listing}: Line) => listing.id;
    const orders = new Map(ranking(sold, idOf));
    return {
      widget_type: 'CARD_LIST',
      title: 'Most returned',
      label: 'Last 90 days',
      visible_count: 2,
      cards: ranking(
        returns.map(({shipment}) => shipment),
        idOf,
      )
        .slice(0, 5)
        .map(([id, returned]) => {
          const {product} = listingWith(shop, id);
          const units = orders.get(id)!;
          const [{reason}] = returns.filter(({line}) => line.listing.id === id);
          return {
            primary_callout: `${Math.round((returned / units) * 100)}% returned`,
            secondary_callout: capitalized(reason.replaceAll('_', ' ')),
            image_url: plainPictureAddress(product, origin),
            title: product.title,
            sub_title: product.brand,
            attributes: [
              {key: 'Sold', value: units},
              {key: 'Returned', value: returned},
            ],
            action_link: appLink(listingPath(id)),
            actions: [{action_text: 'See returns', action_link: appLink('returns')}],
          };
        }),
    };
  },

  FOR_YOU: () => ({
    widget_type: 'PERSONALIZED_INSIGHTS',
    title: 'For your shop',
    sub_title: 'This week',
    insights: [
      {
        title: 'Pack before noon',
        description: 'The courier comes at 4 PM: what is packed by then is never late.',
        action_link: appLink('orders'),
      },
      {
        title: 'Join the Kite Sale',
        description: `Buyers look for offers until ${kiteSale().end.format('D MMMM')}.`,
        action_link: appLink('promotions'),
      },
    ],
  }),
};
