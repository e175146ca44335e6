import {openMarketplace} from '@test/openMarketplace';
import {showsOnReturn, tellsRefusals, tellsTruly} from '@test/tellsTruly';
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

async function packageOf(shipmentId: string, weight: string) {
  const {data} = await fetchInvoice(shipmentId);
  const lines = (data?.orders_invoicing_info ?? []).flatMap(item => item.primary_item ?? []);
  const size = {length: '10', breadth: '10', height: '5', weight};
  const packed = {shipmentId, subShipmentId: '', size, lines, medicines: []};
  return packedShipment({...packed, serialNumbersOf: () => []});
}

async function pendingOrders() {
  const sorting = {sort_by: 'ORDER_DATE', sort_order: 'DESC'} as const;
  const {data} = await fetchOrdersList(null, {status: 'PENDING', ...sorting});
  return (data?.shipments ?? []).map(order => ({...order, id: order.shipment_id ?? ''}));
}

const hasSeveralItems = ({orders}: Offer) => Number(orders?.length) > 1;

type Offer = Awaited<ReturnType<typeof shipmentThatOffers>>;

const cancelAll = ({id, orders, cancellation_reasons}: Offer) =>
  cancelShipment(
    id,
    (orders ?? []).map(({group_id}) => group_id ?? ''),
    cancellation_reasons?.[0].reason ?? '',
  );

const changes = tellsTruly({
  async 'pack an order'(loseAnswerTo) {
    const {id} = await shipmentThatOffers('create_label');
    const packed = await packageOf(id, '0.4');
    loseAnswerTo('tkr_packOrdersV3');
    return packOrder(packed);
  },

  async 'dispatch an order'(loseAnswerTo) {
    const {id} = await shipmentThatOffers('dispatch');
    loseAnswerTo('mark_rts');
    return dispatch(id);
  },

  async 'cancel an order'(loseAnswerTo) {
    const order = await shipmentThatOffers('cancel');
    loseAnswerTo('mark_cancel');
    return cancelAll(order);
  },

  async 'cancel one item of an order'(loseAnswerTo) {
    const {id, orders} = (await pendingOrders()).find(hasSeveralItems)!;
    loseAnswerTo('mark_cancel');
    return cancelShipment(id, [orders?.[0].group_id ?? ''], 'DAMAGED');
  },
});

tellsRefusals({
  async 'dispatch what the buyer has cancelled'() {
    const order = await shipmentThatOffers('dispatch');
    await cancelAll(order);
    return ['This shipment is Cancelled', await dispatch(order.id)];
  },

  async 'pack what the buyer has cancelled'() {
    const order = await shipmentThatOffers('create_label');
    const packed = await packageOf(order.id, '0.4');
    await cancelAll(order);
    return ['This shipment is Cancelled', await packOrder(packed)];
  },

  async 'cancel what a colleague has dispatched'() {
    const order = await shipmentThatOffers('dispatch');
    await dispatch(order.id);
    return ['This cannot be cancelled', await cancelAll(order)];
  },

  async 'correct the weight of a parcel that is packed'() {
    const {id} = await shipmentThatOffers('create_label');
    const corrected = await packageOf(id, '0.4');
    await packOrder(await packageOf(id, '0.7'));
    return ['This shipment is Packed', await packOrder(corrected)];
  },
});

test('the items of an order are cancelled together', async () => {
  await openMarketplace('demo');
  const order = (await pendingOrders()).find(hasSeveralItems)!;
  await cancelAll(order);
  expect((await pendingOrders()).map(({id}) => id)).not.toContain(order.id);
});

test('an order that can’t be read is not told as cancelled', async () => {
  const marketplace = await openMarketplace('demo');
  const order = await shipmentThatOffers('cancel');
  marketplace.next({path: 'mark_cancel', lose: 'call'});
  marketplace.next({path: `orders/shipment/${order.id}`, body: {}});
  expect((await cancelAll(order)).error).toMatchObject({isUnknown: true});
});

test('an order that can be tracked before it is dispatched is not told as dispatched', async () => {
  const marketplace = await openMarketplace('demo');
  const {id, ...order} = await shipmentThatOffers('dispatch');
  const shipment_actions = ['track_shipment', 'print_label', 'dispatch'];
  marketplace.next({path: 'mark_rts', lose: 'call'});
  marketplace.next({path: `orders/shipment/${id}`, body: {...order, shipment_actions}});
  expect((await dispatch(id)).error).toMatchObject({isLost: true});
});

showsOnReturn(changes, {
  'dispatch an order': {route: 'Orders', counts: ['24 Orders', '23 Orders']},
});
