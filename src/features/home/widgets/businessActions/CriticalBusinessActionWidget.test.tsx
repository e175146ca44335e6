import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {openOutside} from '@/platform/linkOpener';
import {CriticalBusinessActionWidget} from './CriticalBusinessActionWidget';

const row = (title: string, secondaryData: string | null, others?: object) => ({
  type: 'text',
  rowId: null,
  title,
  secondaryData,
  hideIcon: null,
  unavailabilityMessage: null,
  cta: null,
  ...others,
});

const bill = {link: 'https://bills.example/1', action: 'BILL', title: null, description: null};

async function openWidget() {
  const marketplace = await openMarketplace('demo');
  const businessWidget = [
    row('Bedsheets run out', 'Stock,3 left'),
    row('Invoice is ready', null, {cta: bill}),
    row('Tiffins sell better', 'Prices,-₹1,300'),
    row('Cookers are asked for', 'Stock,0 left', {unavailabilityMessage: 'Use a computer.'}),
  ];
  const getHomepageSellerComsNotifications = {
    businessWidget,
    count: 4,
    title: 'News',
    icon: null,
    has_more: null,
  };
  marketplace.next({
    path: 'Homepage_getBusinessNotifications',
    body: {data: {getHomepageSellerComsNotifications}},
  });
  renderFeature('Homepage', CriticalBusinessActionWidget);
  await screen.findByText('Bedsheets run out');
}

const texts = () => screen.getAllByText(/./).map(text => text.props.children);

test('three rows stand in the card; the sheet has all of them, under the names of their groups', async () => {
  await openWidget();
  expect(texts()).toEqual([
    'News',
    'Bedsheets run out',
    'Stock, 3 left',
    'Invoice is ready',
    'Tiffins sell better',
    'Prices, -₹1,300',
    '1 more notification',
  ]);
  fireEvent.press(screen.getByText('1 more notification'));
  await screen.findByText('Cookers are asked for');
  expect(texts().slice(8)).toEqual([
    'Stock',
    'Bedsheets run out',
    '3 left',
    'Cookers are asked for',
    '0 left',
    'Prices',
    'Tiffins sell better',
    '-₹1,300',
    'Invoice is ready',
  ]);
});

test('a row of the sheet with a link closes the sheet; one without shows its message there', async () => {
  await openWidget();
  fireEvent.press(screen.getByText('1 more notification'));
  fireEvent.press(await screen.findByText('Cookers are asked for'));
  expect(await screen.findByText('Use a computer.')).toBeOnTheScreen();
  expect(openOutside).not.toHaveBeenCalled();

  fireEvent.press(screen.getAllByText('Invoice is ready')[1]);
  expect(openOutside).toHaveBeenCalledWith('https://bills.example/1');
  await waitFor(() => expect(screen.queryByText('Cookers are asked for')).not.toBeOnTheScreen());
});
