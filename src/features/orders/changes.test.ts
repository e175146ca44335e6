import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {packedShipment} from './invoiceDetails/packedShipment';
import {fetchInvoice, packOrder} from './invoiceDetails/requests';
import {fetchOrdersList} from './list/requests';
import {cancelShipment, dispatch} from './summary/requests';

async function shipmentThatOffers(action: string) {
  for (const status of ['PENDING', 'SHIP']) {
    const {data} = await fetchOrdersList(null, {status, sort_by: 'ORDER_DATE', sort_order: 'ASC'});
    const offers = data?.shipments?.filter(({shipment_actions: offered}) =>
      offered?.includes(action),
    );
    // The last one to pack needs neither serial numbers nor batches.
    const found = offers?.at(-1);
    if (found) return {...found, id: found.shipment_id ?? ''};
  }
  throw new Error(`No shipment offers "${action}"`);
}

const changes = tellsTruly({
  async 'pack an order'(loseAnswerTo) {
    const {id: shipmentId} = await shipmentThatOffers('create_label');
    const {data} = await fetchInvoice(shipmentId);
    const lines = (data?.orders_invoicing_info ?? []).flatMap(item => item.primary_item ?? []);
    const size = {length: '10', breadth: '10', height: '5', weight: '0.4'};
    const packed = {shipmentId, subShipmentId: '', size, lines, medicines: []};
    loseAnswerTo('tkr_packOrdersV3');
    return packOrder(packedShipment({...packed, serialNumbersOf: () => []}));
  },

  async 'dispatch an order'(loseAnswerTo) {
    const {id} = await shipmentThatOffers('dispatch');
    loseAnswerTo('mark_rts');
    return dispatch(id);
  },

  async 'cancel an order'(loseAnswerTo) {
    const {id, orders, cancellation_reasons} = await shipmentThatOffers('cancel');
    const items = (orders ?? []).map(({group_id}) => group_id ?? '');
    loseAnswerTo('mark_cancel');
    return cancelShipment(id, items, cancellation_reasons?.[0].reason ?? '');
  },

  async 'cancel one item of an order'(loseAnswerTo) {
    const {data} = await fetchOrdersList(null, {
      status: 'PENDING',
      sort_by: 'ORDER_DATE',
      sort_order: 'DESC',
    });
    const order = data?.shipments?.find(({orders}) => Number(orders?.length) > 1);
    const items = [order?.orders?.[0].group_id ?? ''];
    loseAnswerTo('mark_cancel');
    return cancelShipment(order?.shipment_id ?? '', items, 'DAMAGED');
  },
});

showsOnReturn(changes, {
  'dispatch an order': {route: 'Orders', counts: ['24 Orders', '23 Orders']},
});
