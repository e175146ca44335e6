import {NavigationContainer} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ErrorIcon} from '@/ui/icons';
import {type OrderShipment} from '../shared/shipment';
import {OrderSummary} from './OrderSummary';

const item = (title: string, reason?: string) => ({
  listing: {title},
  order_state_reason_display: reason,
});

const summary = (shipment: OrderShipment) => (
  <NavigationContainer>
    <OrderSummary summary shipment={shipment} />
  </NavigationContainer>
);

test('the chosen item may be gone after a refresh', () => {
  const orders = [item('Lunch box'), item('Earphones')];
  const {rerender} = render(summary({total_orders_count: 2, orders}));
  fireEvent.press(screen.getByText('Item 2'));
  screen.getByText('Earphones');
  rerender(summary({total_orders_count: 1, orders: orders.slice(0, 1)}));
  screen.getByText('Lunch box');
});

test('only items with something to say have a warning', () => {
  const orders = [item('Lunch box'), item('Earphones', 'Buyer changed the address')];
  render(summary({total_orders_count: 2, orders}));
  expect(screen.getAllByText('Buyer changed the address')).toHaveLength(1);
  expect(screen.UNSAFE_getAllByType(ErrorIcon)).toHaveLength(1);
});

test('an item without its listing can still be shipped', () => {
  render(summary({orders: [{order_id: 'OD1', listing: null}], shipment_actions: ['dispatch']}));
  screen.getByText('OD1');
  screen.getByText('DISPATCH');
});
