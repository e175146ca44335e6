import {openMarketplace} from '@test/openMarketplace';
import {packOrder} from '@/features/orders/invoiceDetails/requests';
import {fetchOrdersList} from '@/features/orders/list/requests';
import {cancelShipment, dispatch} from '@/features/orders/summary/requests';
import {type RequestResult} from '@/runtime/net';

interface Case {
  /** The end of the call's path, or the name of its mutation. */
  path: string;
  change: () => Promise<RequestResult<unknown>>;
  /** What the seller reads where no record can tell: /^No answer came/. */
  reads?: RegExp;
}

async function shipmentThatOffers(action: string) {
  for (const status of ['PENDING', 'SHIP']) {
    const {data} = await fetchOrdersList(null, {status, sort_by: 'ORDER_DATE', sort_order: 'ASC'});
    const found = data?.shipments?.find(({shipment_actions: offered}) => offered?.includes(action));
    if (found) return found;
  }
  throw new Error(`No shipment offers "${action}"`);
}

/** Every call that changes something the seller sees, by area. */
const cases: Record<string, Case> = {
  'dispatch an order': {
    path: 'mark_rts',
    change: async () => dispatch((await shipmentThatOffers('dispatch')).shipment_id ?? ''),
  },
  'pack an order': {
    path: 'tkr_packOrdersV3',
    change: async () => packOrder({id: (await shipmentThatOffers('create_label')).shipment_id}),
  },
  'cancel an order': {
    path: 'mark_cancel',
    async change() {
      const {shipment_id, orders, cancellation_reasons} = await shipmentThatOffers('cancel');
      const items = (orders ?? []).map(({group_id}) => group_id ?? '');
      return cancelShipment(shipment_id ?? '', items, cancellation_reasons?.[0].reason ?? '');
    },
  },
};

test.each(Object.entries(cases))(
  '%s: sent once, and told truly when its answer gets lost',
  async (_name, {path, change, reads}) => {
    const marketplace = await openMarketplace('demo');
    marketplace.next({path, lose: 'answer'});
    const {error} = await change();
    const sent = marketplace.calls.filter(
      call => call.path.endsWith(path) || call.text.includes(path),
    );
    expect(sent).toHaveLength(1);
    expect(error?.message ?? '').toMatch(reads ?? /^$/);
  },
);
