import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {MakeRequest} from '@/runtime/net';
import {SettlementDetailsCard} from './SettlementDetailsCard';

type Card = Parameters<typeof SettlementDetailsCard>[0];

/** The card in a screen that goes on from one sale to the next at each press of "Next". */
async function openCard(...sales: Card[]) {
  const marketplace = await openMarketplace('demo');
  const {data} = await MakeRequest<{data: {key: string; osn: string}[]}>({
    method: 'post',
    changes: 'nothing',
    path: '/listings/search',
    body: {status: 'ACTIVE', pageNo: 0, pageSize: 1},
  });
  const [{key: listingId, osn}] = data!.data;
  renderFeature('Listings', () => {
    const [index, setIndex] = useState(0);
    const {osnId, ...sale} = sales[index];
    return (
      <>
        <Text onPress={() => setIndex(index + 1)}>Next</Text>
        <SettlementDetailsCard {...sale} {...(osnId ? {osnId: osn} : {listingId})} />
      </>
    );
  });
  /** What was sent to the calculator since the last time: the answers by their keys. */
  let seen = 0;
  const calculations = () => {
    const calls = marketplace.calls.filter(({path}) => path.endsWith('/commission_calculator'));
    const fresh = calls.slice(seen);
    seen = calls.length;
    return fresh.map(({text, query}) => {
      const {attributes_response} = JSON.parse(text) as {
        attributes_response: {key: string; data?: {value: string}[]}[];
      };
      // What has no value has no list of them either.
      const answers = attributes_response.map(({key, data}) => [key, data?.[0].value]);
      return {...query, ...Object.fromEntries(answers)} as Record<string, string>;
    });
  };
  return {marketplace, calculations};
}

const price = (value: string) => ({key: 'orvanta_selling_price', data: [{value}]});

test('what the seller assumes is calculated, paid in advance and at the door', async () => {
  const {calculations} = await openCard({});
  await screen.findByText('Settlement Value');
  expect(calculations()).toMatchObject([
    {payment_type: 'prepaid', surelane: 'true', partner_context: 'orvanta'},
    {payment_type: 'postpaid', surelane: 'true', partner_context: 'orvanta'},
  ]);

  fireEvent.press(screen.getByText('Cash on Delivery'));
  screen.getByText('(Commission, Fixed, Collection & Shipping fees)');
  fireEvent.press(screen.getByText('National'));
  expect(calculations()).toEqual([]);

  fireEvent.press(screen.getByText('No'));
  fireEvent.press(screen.getByText('Tallyo'));
  fireEvent.press(screen.getByText('Kinnabo'));
  await waitFor(() =>
    expect(calculations().at(-1)).toMatchObject({
      surelane: 'false',
      service_profile: 'OFS_LITE',
      partner_context: 'kinnabo',
    }),
  );
});

test('a price that changes is calculated anew, and nothing else is asked again', async () => {
  const {marketplace, calculations} = await openCard(
    {attributes: [price('500')]},
    {attributes: [price('500')]},
    {attributes: [price('400')]},
  );
  await screen.findByText('₹500');
  expect(calculations()).toHaveLength(2);
  fireEvent.press(screen.getByText('Next'));
  fireEvent.press(screen.getByText('Next'));
  await screen.findByText('₹400');
  expect(calculations()).toHaveLength(2);
  expect(marketplace.calls.filter(({path}) => path.endsWith('_attributes'))).toHaveLength(1);
});

test('a form is calculated once, for the way of paying that it names', async () => {
  const {calculations} = await openCard({
    osnId: 'product',
    hideSwitches: true,
    attributes: [price('500'), {key: 'payment_type', data: [{value: 'postpaid'}]}],
  });
  await screen.findByText('(Commission, Fixed, Collection & Shipping fees)');
  expect(calculations()).toMatchObject([{payment_type: 'postpaid', orvanta_selling_price: '500'}]);
  expect(screen.queryByText('Purchase Type')).not.toBeOnTheScreen();
});

test('one of two calculations that fails is not passed over, and can be tried again', async () => {
  const {marketplace} = await openCard({});
  marketplace.next({path: '/commission_calculator', status: 500});
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('Settlement Value');
});
