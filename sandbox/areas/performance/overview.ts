import dayjs from 'dayjs';
import {type Area} from '../../area';
import {type Shop} from '../../market';
import {firstOf, serviceBetween, soldBetween, sumOf} from '../../shop/sales';

const tiers = ['wood', 'bronze', 'silver', 'gold', 'platinum', 'diamond'];

/** So many tiers above or below the one that the shop has. */
const tierOf = ({seller}: Shop, steps = 0) => {
  const place = tiers.indexOf(seller.profile.zorbel_tier_v2?.tier ?? '') + steps;
  return tiers[Math.min(Math.max(place, 0), tiers.length - 1)];
};

const statuses = ['BRONZE', 'SILVER', 'GOLD'];

const benchmarks = [
  ['Orders a month', '10', '50', '200'],
  ['Sent in time', '85%', '92%', '97%'],
  ['Cancelled by you', '4%', '2%', '0.5%'],
];

const benefits: [string, ...(string | boolean)[]][] = [
  ['Paid after', '15 days', '10 days', '7 days'],
  ['First in sales', false, true, true],
  ['An adviser of your own', false, false, true],
];

export const overview: Area = {
  sellerRoutes: {
    'GET /metrics/v2'({shop}) {
      const from = firstOf(14);
      const {amount, units} = sumOf(soldBetween(shop, from));
      const {late, cancelled} = serviceBetween(shop, from);
      return {
        from_date: from.toISOString(),
        end_date: dayjs().startOf('day').toISOString(),
        trending_tier: tierOf(shop, -1),
        metrics: {
          sales: {
            tier: tierOf(shop, 1),
            category: {
              revenue: {tier: tierOf(shop, 1), value: amount},
              units: {tier: tierOf(shop, 1), value: units, unit: 'pieces'},
            },
          },
          service_quality: {
            tier: tierOf(shop, -1),
            category: {
              rtd_breaches: {tier: tierOf(shop, -1), value: late ?? 0},
              cancellations: {tier: tierOf(shop), value: cancelled ?? 0},
            },
          },
          customer_experience: {
            tier: tierOf(shop),
            value: units ? 4.2 : null,
            category: {product_quality_ratings: {tier: tierOf(shop)}},
          },
        },
      };
    },

    'GET /metrics/benchmarks': ({shop}) => ({
      current_status: statuses.find(status => status === tierOf(shop).toUpperCase()) ?? 'BRONZE',
      date_range: `${dayjs().subtract(3, 'month').format('D MMM')} to ${dayjs().format('D MMM')}`,
      status_benchmark_data: statuses.map((status, index) => ({
        status,
        benchmarks_explanation_text: index ? undefined : 'Every shop begins here.',
        metric_status_benchmarks: benchmarks.map(([key, ...values]) => ({
          key,
          value: values[index],
        })),
        metric_status_benefits: benefits.map(([key, ...values]) =>
          typeof values[index] === 'string'
            ? {key, value: values[index]}
            : {key, applicable: values[index]},
        ),
      })),
      explanation_text: 'Your status is worked out anew on the first of each month.',
    }),
  },
};
