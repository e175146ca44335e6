import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';
import {MakeRequest} from '@/runtime/net';
import {MinOQList} from './MinOQList';

test('each minimum order tells how it ended: a refusal offers another try, and nothing claims success', async () => {
  const marketplace = await openMarketplace('demo');
  const accept = async () => fireEvent.press((await screen.findAllByText('ACCEPT'))[0]);
  const sent = () =>
    marketplace.calls.filter(
      ({method, path}) => method === 'POST' && path.startsWith('/listings/edit/form/'),
    );
  const done = 'MinOQ successfully applied';

  const {data} = await MakeRequest<{data: {key: string}[]}>({
    method: 'post',
    changes: 'nothing',
    path: '/listings/search',
    body: {status: 'ACTIVE', searchFilter: {minoq_recommendation: true}, pageNo: 0, pageSize: 1},
  });
  const path = `/listings/edit/form/${data?.data[0].key}`;
  renderFeature('Listings', MinOQList);
  marketplace.next({path, status: 400, body: {message: 'Price is locked'}});
  await accept();
  await screen.findByText('Price is locked');
  expect(screen.queryByText(done)).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText(done);

  const [first, ...again] = sent().map(({text}) => text);
  expect(again).toEqual([first]);
  expect(JSON.parse(first)).toMatchObject({
    attributesResponse: [{key: 'minimum_order_quantity'}, {data: [{qualifier: 'INR'}]}],
    singleAttributeUpdate: true,
  });
});

test('where no price is recommended the seller names one: none is sent empty', async () => {
  const marketplace = await openMarketplace('demo');
  const listing = {key: 'L1', recommendedMinimumOrderQuantity: 3, recommendedMinoqOsp: null};
  marketplace.next({path: '/listings/search', body: {data: [listing], total: 1, hasMore: false}});
  renderFeature('Listings', MinOQList);
  fireEvent.press(await screen.findByText('ACCEPT'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({screen: 'EditListing'}),
  );
  expect(marketplace.calls.filter(({path}) => path.includes('/edit/form/'))).toEqual([]);
});
