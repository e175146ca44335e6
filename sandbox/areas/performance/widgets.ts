import {appLink} from '../../addresses';
import {type SellerCall} from '../../area';
import {kiteSale} from '../../shop/calendar';
import {highlightsOf} from '../../shop/highlights';
import {plainPictureAddress} from '../../shop/pictures';
import {counted} from '../../texts';
import {openWork, recentSales} from '../home/sales';
import {returnsOf} from '../returns/returns';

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
          action_link: appLink('orders'),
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
    const days = recentSales(shop).slice(-Number(period));
    const share = department === 'all' ? 1 : 1 / sells.length;
    const units = days.map(({units}) => Math.round(units * share));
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
    const days = recentSales(shop).slice(-Number(period));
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
            series(units => 40 + units * 140, {legend: 'Your products', line_type: 'dashed'}),
            series((_units, index) => 900 + ((index * 7) % 5) * 60, {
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
    const returns = returnsOf(shop);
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

  MOST_RETURNED: ({shop, origin}) => ({
    widget_type: 'CARD_LIST',
    title: 'Most returned',
    label: 'Last 30 days',
    visible_count: 2,
    cards: highlightsOf(shop)
      .sold.slice(0, 5)
      .map(({id, product}, index) => ({
        primary_callout: `${24 - index * 3}% returned`,
        secondary_callout: index ? null : 'Not as described',
        image_url: plainPictureAddress(product, origin),
        title: product.title,
        sub_title: product.brand,
        attributes: [
          {key: 'Orders', value: 25 - index * 4},
          {key: 'Exchanged', value: index % 2},
        ],
        action_link: appLink(`listings/detail?listingId=${id}`),
        actions: [{action_text: 'See returns', action_link: appLink('returns')}],
      })),
  }),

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
