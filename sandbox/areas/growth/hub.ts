import dayjs, {type Dayjs} from 'dayjs';
import {staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {isOpen, type Shop} from '../../market';
import {rupees} from '../../texts';
import {askedBackBetween, serviceBetween, soldBetween, sumOf} from '../../shop/sales';
import {hasPlan, waitingPlanOf} from './plans';

/** A shop that has a plan needs no other; one that has begun to pay for one is reminded. */
function nudgesFor({shop, origin}: SellerCall) {
  if (!isOpen(shop) || hasPlan(shop)) return [];
  const image_url = `${staticHost(origin)}/images/stock.png`;
  const waiting = waitingPlanOf(shop);
  return [
    {
      __typename: 'TofuNudge',
      nudgeId: 'growth-plans',
      nudgeType: 'TOFU_NUDGE',
      header: 'More buyers for a fixed price',
      description: 'A growth plan puts your products in front. Leave whenever you like.',
      image_url,
      redirectionCta: 'Explore Now',
      redirectionCategory: 'GROWTH',
      redirectionPlanType: 'MONTHLY',
    },
    waiting && {
      __typename: 'CompletePaymentNudge',
      nudgeId: 'growth-plan-payment',
      nudgeType: 'COMPLETE_PAYMENT_NUDGE',
      header: `Your ${waiting.name} plan is waiting`,
      description: 'Complete the payment to start it today.',
      image_url,
      redirectionCta: 'Complete Payment',
      planCategory: 'GROWTH',
      planId: waiting.id,
    },
  ].filter(nudge => !!nudge);
}

/** A week of the shop, as the report sums it up. */
function weekOf(shop: Shop, from: Dayjs, to?: Dayjs) {
  const {amount, units} = sumOf(soldBetween(shop, from, to));
  const {inTime} = serviceBetween(shop, from, to);
  return {
    Sales: rupees(amount),
    Units: String(units),
    'Average price': rupees(units && Math.round(amount / units)),
    Returns: String(askedBackBetween(shop, from, to).length),
    'Orders in time': inTime === undefined ? '–' : `${inTime}%`,
  };
}

export const hub: Area = {
  rootFields: {
    metrics_monetisationPlansNudge: (
      {dismissedNudges}: {dismissedNudges?: string[]},
      call: SellerCall,
    ) => nudgesFor(call).find(({nudgeId}) => !dismissedNudges?.includes(nudgeId)),

    metrics_ztJbp(_: object, {shop}: SellerCall) {
      const sunday = dayjs().startOf('week');
      const thisWeek = weekOf(shop, sunday);
      const lastWeek = weekOf(shop, sunday.subtract(7, 'day'), sunday);
      const figures = Object.keys(thisWeek) as (keyof typeof thisWeek)[];
      return {
        cards: {
          data: figures.map(header => ({
            header,
            primaryText: thisWeek[header],
            secondaryText: `Last week ${lastWeek[header]}`,
          })),
          last_refreshed: 'Refreshed just now',
        },
      };
    },
  },

  schema: /* GraphQL */ `
    extend type Query {
      metrics_monetisationPlansNudge(context: String, dismissedNudges: [String]): GrowthNudge
      metrics_ztJbp: GrowthReport
    }
    interface GrowthNudge {
      nudgeId: ID!
      nudgeType: String!
      header: String
      description: String
      image_url: String
      redirectionCta: String
    }
    type TofuNudge implements GrowthNudge {
      nudgeId: ID!
      nudgeType: String!
      header: String
      description: String
      image_url: String
      redirectionCta: String
      redirectionCategory: String
      redirectionPlanType: String
    }
    type CompletePaymentNudge implements GrowthNudge {
      nudgeId: ID!
      nudgeType: String!
      header: String
      description: String
      image_url: String
      redirectionCta: String
      planCategory: String
      planId: Int
    }
    type GrowthReport {
      cards: GrowthReportCards
    }
    type GrowthReportCards {
      data: [GrowthReportCard!]
      last_refreshed: String
    }
    type GrowthReportCard {
      header: String!
      primaryText: String
      secondaryText: String
      tooltip: String
    }
  `,
};
