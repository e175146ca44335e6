import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {BulkActions} from '@/kits/listings';
import {BulkActionSheet} from './BulkActionSheet';

const listings = [{key: 'L1'}, {key: 'L2'}, {key: 'L3'}];

async function archive(reply: object) {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: '/listings/settings', body: reply});
  renderFeature('Listings', () => (
    <BulkActionSheet
      action={BulkActions.Archive}
      listings={listings}
      onSend={() => {}}
      onEnd={() => {}}
    />
  ));
  fireEvent.press(screen.getByText('Confirm'));
  return marketplace;
}

test('a reply that names refused listings is no success, and "Retry" sends those alone', async () => {
  const marketplace = await archive({status: 'success', success: ['L1', 'L3'], failure: ['L2']});
  await screen.findByText('Failed to Archive (1/3)');

  marketplace.next({path: '/listings/settings', body: {success: ['L2'], failure: null}});
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText(/^Successfully Archived 1 listing\./);
  const sent = marketplace.calls.map(({text}) => JSON.parse(text).listing_ids);
  expect(sent).toEqual([['L1', 'L2', 'L3'], ['L2']]);
});

test('a failure that names none is sent again whole', async () => {
  const marketplace = await archive({status: 'failure'});
  await screen.findByText('Failed to Archive (0/0)');
  fireEvent.press(screen.getByText('Retry'));
  await waitFor(() => expect(marketplace.calls).toHaveLength(2));
  expect(JSON.parse(marketplace.calls[1].text).listing_ids).toHaveLength(3);
});
