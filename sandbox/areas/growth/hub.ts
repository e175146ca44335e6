import dayjs from 'dayjs';
import {staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {isOpen} from '../../market';
import {rupees} from '../../texts';
import {recentSales} from '../home/sales';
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

/** The sales of a week, as the report sums them up. */
function weekOf(days: {amount: number; units: number}[]) {
  const amount = days.reduce((sum, day) => sum + day.amount, 0);
  const units = days.reduce((sum, day) => sum + day.units, 0);
  return {amount, units, average: units ? Math.round(amount / units) : 0};
}

export const hub: Area = {
  rootFields: {
    metrics_monetisationPlansNudge: (
      {dismissedNudges}: {dismissedNudges?: string[]},
      call: SellerCall,
    ) => nudgesFor(call).find(({nudgeId}) => !dismissedNudges?.includes(nudgeId)),

    metrics_ztJbp(_: object, {shop}: SellerCall) {
      const sales = recentSales(shop);
      // Weeks begin on Sunday.
      const sunday = sales.length - 1 - dayjs().day();
      const now = weekOf(sales.slice(sunday));
      const before = weekOf(sales.slice(sunday - 7, sunday));
      const cards: [header: string, primary: string, secondary: string][] = [
        ['Sales', rupees(now.amount), `Last week ${rupees(before.amount)}`],
        ['Units', String(now.units), `Last week ${before.units}`],
        ['Average price', rupees(now.average), `Last week ${rupees(before.average)}`],
      ];
      if (isOpen(shop)) {
        cards.push(
          ['Returns', '3.1%', 'Last week 3.4%'],
          ['Orders in time', '96%', 'Last week 94%'],
        );
      }
      return {
        cards: {
          data: cards.map(([header, primaryText, secondaryText]) => ({
            header,
            primaryText,
            secondaryText,
          })),
          last_refreshed: 'Refreshed today at 6\u00a0AM',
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
