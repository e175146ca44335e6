import dayjs, {type Dayjs} from 'dayjs';
import {dashboardOrigin} from '../../addresses';
import {Refusal} from '../../api';
import {type Area, type Call, type File, type SellerCall} from '../../area';
import {isOpen, remember, type Shop} from '../../market';
import {sheet} from '../../sheet';
import {hoursAgo} from '../../shop/calendar';
import {rupees} from '../../texts';
import {shopOfPage} from '../dashboard/session';

interface Plan {
  id: number;
  name: string;
  price: number;
}

/** The dashboard's pages offer the same. */
const plansOffered: Plan[] = [
  {id: 11, name: 'Growth Basic', price: 499},
  {id: 12, name: 'Growth Plus', price: 1499},
];

interface ServiceTxn {
  plan: Plan;
  service_name: string;
  total_amount: number;
  transaction_status?: string;
  payment_date: string;
  payment_instrument: string;
  entity_id: string;
  service_details: string;
  invoice_status?: 'CREATED';
}

const payment = (
  number: number,
  transaction_status: string,
  date: Dayjs,
  plan: Plan,
): ServiceTxn => ({
  plan,
  service_name: 'Growth Plans',
  total_amount: plan.price,
  transaction_status,
  payment_date: date.toISOString(),
  payment_instrument: number % 2 ? 'Net Banking' : 'UPI',
  entity_id: `GP${73000 + number}`,
  service_details: `${plan.name}, one month`,
  invoice_status: transaction_status === 'SUCCESS' ? 'CREATED' : undefined,
});

/** The latest first. */
const paymentsOf = remember((shop: Shop): ServiceTxn[] => {
  if (!isOpen(shop)) return [];
  const states = ['PENDING', 'SUCCESS', 'FAILED', 'SUCCESS', 'INITIATED', 'FAILED_TIMEOUT'];
  return states.map((state, index) =>
    payment(index, state, hoursAgo((1 + index * 32) * 24), plansOffered[index % 3 ? 0 : 1]),
  );
});

const isWaiting = ({transaction_status}: ServiceTxn) => transaction_status === 'PENDING';

/** What the shop has begun to pay for. */
export const waitingPlanOf = (shop: Shop): Plan | undefined =>
  paymentsOf(shop).find(isWaiting)?.plan;

export const hasPlan = (shop: Shop): boolean =>
  paymentsOf(shop).some(
    ({transaction_status, payment_date}) =>
      transaction_status === 'SUCCESS' && dayjs().diff(payment_date, 'month') < 1,
  );

function invoice({query, shop}: SellerCall): File {
  const paid = paymentsOf(shop).find(({entity_id}) => entity_id === query.entity_id);
  if (paid?.invoice_status !== 'CREATED') throw new Refusal(404, {message: 'There is no invoice'});
  const page = sheet(420, 595);
  page.write('Invoice', 32, 48, {size: 20, isBold: true});
  page.write(paid.service_details, 32, 76, {size: 12});
  page.write(`${rupees(paid.total_amount)}, paid on ${query.payment_date}`, 32, 96, {size: 12});
  return page.print();
}

let count = 0;

/** Bought on the dashboard's page, which knows the seller by its cookie. */
function buy(call: Call) {
  const shop = shopOfPage(call);
  const plan = plansOffered.find(({id}) => String(id) === call.params.plan);
  if (!shop || !plan) throw new Refusal(404, {message: 'There is no such plan'});
  const payments = paymentsOf(shop);
  const done = payment(100 + count++, 'SUCCESS', dayjs(), plan);
  payments.splice(0, payments.length, done, ...payments.filter(known => !isWaiting(known)));
  return {success: true};
}

/** Paid help to grow: what is offered, and what the shop has paid. */
export const plans: Area = {
  sellerRoutes: {
    'GET /configuration/app/GALVORA': ({origin}) => [
      {key: 'payment_link', value: `${dashboardOrigin(origin)}/index.html`},
    ],
    'GET /napi/payments-rest/downloadInvoice': invoice,
  },
  publicRoutes: {'POST /dashboard/plans/:plan': buy},
  rootFields: {
    metrics_monetisationCreatePaymentLink: ({plan_id}: {plan_id?: number}) => ({
      client_req_id: `plan-${plan_id}`,
    }),
    getServiceTxnHistory: (_: object, {shop}: SellerCall) => ({
      payment_data_list: paymentsOf(shop),
    }),
  },
  schema: /* GraphQL */ `
    extend type Query {
      getServiceTxnHistory: GrowthServiceTxnHistory
    }
    extend type Mutation {
      metrics_monetisationCreatePaymentLink(
        plan_id: Int
        redirection_url: String
        cancel_url: String
      ): GrowthPaymentLink
    }
    type GrowthPaymentLink {
      client_req_id: String
    }
    type GrowthServiceTxnHistory {
      payment_data_list: [GrowthServiceTxn!]
    }
    type GrowthServiceTxn {
      service_name: String
      total_amount: Float
      transaction_status: String
      payment_date: String
      payment_instrument: String
      entity_id: String
      service_details: String
      invoice_status: String
    }
  `,
};
