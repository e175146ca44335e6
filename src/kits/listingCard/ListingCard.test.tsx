import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ListingRecord} from '@/kits/listings';
import {flagStore} from '@/runtime/stores';
import {ListingCard} from './ListingCard';

const price = {type: 'PRICING', modelType: 'intramarket', value: 449};
const stock = {type: 'STOCK', modelType: 'drr', value: 30};

const listing: ListingRecord = {
  key: 'L1',
  title: 'Steel Lunch Box',
  status: 'INACTIVE',
  vertical: 'LUNCH_BOX',
  warnings: ['Stock is low'],
  errors: ['Image is blurred', 'Weight is missing'],
  recommendations: [price, stock, {type: 'PRICING', value: 1}, {type: 'OTHER', modelType: 'new'}],
};

beforeEach(flagStore.reset);

test('applies only what the screen can apply, and shows no empty rows', async () => {
  const onRecommendation = jest.fn();
  render(<ListingCard data={listing} onRecommendation={onRecommendation} />);
  screen.getByText('Recommended stock : 30');
  await act(async () => fireEvent.press(screen.getByText('Apply')));
  expect(onRecommendation).toHaveBeenCalledWith(price);
});

test('a touch on an action of the card does not open the listing', async () => {
  const onPress = jest.fn();
  const onStockRecommendation = jest.fn();
  const handlers = {onPress, onStockRecommendation};
  render(<ListingCard isSummary data={listing} {...handlers} />);
  await act(async () => fireEvent.press(screen.getByText('Apply')));
  expect(onStockRecommendation).toHaveBeenCalledWith(stock);
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Steel Lunch Box'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a listing on sale has no warnings; others open their errors', () => {
  const {rerender} = render(<ListingCard data={listing} />);
  screen.getByText('Stock is low');
  expect(screen.queryByText('Weight is missing')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('1 MORE'));
  screen.getByText('Weight is missing');
  rerender(<ListingCard data={{...listing, errors: ['Image is blurred']}} />);
  expect(screen.queryByText(/MORE|LESS/)).not.toBeOnTheScreen();
  rerender(<ListingCard data={{...listing, status: 'ACTIVE'}} />);
  expect(screen.queryByText('Stock is low')).not.toBeOnTheScreen();
});

test('how long ago a listing changed is told anew with each look at the server', () => {
  const changed = {...listing, lastModified: new Date().toISOString()};
  const {rerender} = render(<ListingCard data={changed} />);
  screen.getByText('a few seconds ago');
  jest.setSystemTime(Date.now() + 3 * 3_600_000);
  rerender(<ListingCard data={{...changed}} />);
  screen.getByText('3 hours ago');
});

test('the flag for returns hides prices, with the line above them when nothing is left', () => {
  flagStore.setState(({keys}) => ({keys: {...keys, enableReverseAPIChanges: true}}));
  render(<ListingCard data={{...listing, recommendations: [price]}} />);
  expect(screen.queryByText(/Win buy now/)).not.toBeOnTheScreen();
});

test('what the server sends as null is left out', () => {
  const nothing = {
    ...{brand: null, vertical: null, skuId: null, osn: null, lqsGrade: null, averageRating: null},
    ...{status: null, lastModified: null, warnings: null, errors: null, recommendations: null},
  };
  const panels = [{title: 'Stock', value: null, currency: true}];
  render(<ListingCard isSummary data={{key: '1', title: 'Steel Lunch Box', ...nothing, panels}} />);
  screen.getByText('Steel Lunch Box');
  expect(screen.queryByText(/null/)).not.toBeOnTheScreen();
});

test('times and statuses that nobody can read are left out', () => {
  render(<ListingCard data={{...listing, status: 'MOVED', lastModified: 'yesterday'}} />);
  expect(screen.queryByText(/Invalid|MOVED/)).not.toBeOnTheScreen();
});
