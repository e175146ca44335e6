import {appLink} from '../../addresses';
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {placesOf} from '../../shop/places';
import {dayText, rupees} from '../../texts';
import {payoutsOf} from '../../shop/payments/payouts';
import {amountOf, feesOf, kinds} from '../../shop/payments/services';

const write = (hundredths: number) => rupees(hundredths / 100);

const total = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

function serviceOf({shop, query}: SellerCall) {
  for (const payout of payoutsOf(shop)) {
    const service = payout.services.find(({id}) => id === query.param);
    if (service) return {service, payout};
  }
  throw new Refusal(404, {message: 'There is no such transaction'});
}

/** The transactions that are no order items, and the fees and taxes on them. */
export const details: Area = {
  sellerRoutes: {
    'GET /payments/transactions/details/'(call: SellerCall) {
      const {service, payout} = serviceOf(call);
      const {title, label, about} = kinds[service.key];
      const fees = feesOf(service);
      const linkTo = (fee_key: string) =>
        appLink(
          `payments/transactions/detail/fee_breakup?${new URLSearchParams({...call.query, fee_key})}`,
        );
      const charges = {
        title: 'Charges',
        column_names: ['Charge', 'Amount'],
        rows: [
          {
            values: ['Marketplace Fees', write(total(fees.map(([, amount]) => amount)))],
            action_link: linkTo('mp_fee'),
          },
          {
            values: ['Taxes', write(total(fees.map(([, , tax]) => tax)))],
            action_link: linkTo('tax'),
          },
          {values: ['Total', write(amountOf(service))], summary: true},
        ],
      };
      const credit = {
        title: 'Credit',
        column_names: ['Reason', 'Amount'],
        rows: [{values: [title, write(amountOf(service))]}],
      };
      return {
        page_title: `${label} ${service.id}`,
        response: {
          label: [label],
          title,
          sub_title: about,
          attributes: [
            {key: 'Transaction', value: service.id},
            {key: 'Date', value: dayText(payout.day)},
          ],
          settlement_type: payout.type,
          amount: amountOf(service) / 100,
          actions: [{action_text: 'All Payments', action_link: appLink('payments')}],
          cards: [fees.length ? charges : credit],
        },
      };
    },

    'GET /payments/transactions/details/fee_breakup/mp_fee'(call: SellerCall) {
      const fees = feesOf(serviceOf(call).service);
      return {
        response: {
          fee_description_list: fees.map(([display_name, amount]) => ({
            display_name,
            value: write(amount),
            description_text: 'Charged once for the whole period of this payment.',
            column_titles: [{value: 'Basis'}, {value: 'Fee'}],
            table_items: [[{value: 'This period'}, {value: write(amount)}]],
          })),
          summary_text: 'Total Fees',
          summary_value: write(total(fees.map(([, amount]) => amount))),
        },
      };
    },

    'GET /payments/transactions/details/fee_breakup/tax'(call: SellerCall) {
      const fees = feesOf(serviceOf(call).service);
      const {city} = placesOf(call.shop)[0];
      return {
        response: {
          shipped_from: city,
          shipped_to: city,
          tax_description_list: fees.map(([display_name, amount, tax]) => {
            const half = Math.round(tax / 2);
            return {
              display_name,
              fee_amount: amount / 100,
              tax_amount: tax / 100,
              table_items: [
                {key: 'CGST (9%)', value: half / 100},
                {key: 'SGST (9%)', value: (tax - half) / 100},
              ],
            };
          }),
          summary_text: 'Total',
          summary_fee_amount: total(fees.map(([, amount]) => amount)) / 100,
          summary_tax_amount: total(fees.map(([, , tax]) => tax)) / 100,
        },
      };
    },
  },
};
