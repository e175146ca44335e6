import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {MinOQList} from './MinOQList';

test('each minimum order tells how it ended: a refusal offers another try, and nothing claims success', async () => {
  const marketplace = await openMarketplace('demo');
  renderFeature('Listings', MinOQList);
  const accept = async () => fireEvent.press((await screen.findAllByText('ACCEPT'))[0]);
  const sent = () => marketplace.calls.filter(({path}) => path.startsWith('/listings/edit/form/'));
  const done = 'MinOQ successfully applied';

  await accept();
  await screen.findByText(done);
  marketplace.next({path: sent()[0].path, status: 400, body: {message: 'Price is locked'}});
  await accept();
  await screen.findByText('Price is locked');
  expect(screen.queryByText(done)).toBeNull();
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText(done);

  const [first, ...again] = sent().map(({text}) => text);
  expect(again).toEqual([first, first]);
  expect(JSON.parse(first)).toMatchObject({
    attributesResponse: [{key: 'minimum_order_quantity'}, {data: [{qualifier: 'INR'}]}],
    singleAttributeUpdate: true,
  });
});
