import {type SmartOrderShipment, transformOrderData} from './smartOrder';

const labels = (shipment: SmartOrderShipment) =>
  transformOrderData(shipment).badges.map(({value}) => value);

test('of several items the first that tells its status and payment speaks for all', () => {
  const order_items = [{status: ''}, {status: 'packed', payment_type: 'cod'}, {status: 'shipped'}];
  expect(labels({order_items, tracking: {size: 'SMALL'}})).toEqual(['Small', 'Packed', 'COD']);
  expect(labels({order_items: [{status: 'unknown'}, {status: 'packed'}]})).toEqual([]);
});

test.each([
  [['ordered_date', 'approved'], 'completed active upcoming upcoming upcoming upcoming'],
  [['ordered_date', 'packed'], 'active upcoming active upcoming upcoming upcoming'],
  [
    ['ordered_date', 'approved', 'packed', 'rtd', 'picked', 'delivered'],
    'completed completed completed completed completed completed',
  ],
])('after the steps %j the timeline is %s', (steps, marks) => {
  const shipment_history = Object.fromEntries(steps.map(step => [step, '5 Mar']));
  const [, timeline] = transformOrderData({shipment_history}).orderDetailsSummary;
  expect(timeline.items.map(({status}) => status).join(' ')).toBe(marks);
});

test('an order of which the server knows little is shown all the same', () => {
  const order_items = [{order_id: 'OD1', quantity: 1}, {quantity: null}];
  const [known, unknown] = transformOrderData({order_items}).listings;
  expect(known).toMatchObject({
    orderId: 'OD1',
    panels: [{value: 'New Order'}, {value: '1 Unit'}, {value: '-'}],
  });
  expect(unknown.panels.map(({title}) => title)).toEqual(['Order Type', 'Dispatch By']);
});
