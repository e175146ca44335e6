/*
 * Takes the search screen through its outcomes: an id that is never sent, a server out of reach, a
 * ticket found, and an id with a slash in it.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {updateDCSConfig} from '@/runtime/remote';
import {rememberReply} from '../shared/repliedIssues';

test('a ticket is found, unknown, or out of reach, and each is said', async () => {
  const marketplace = await openMarketplace('drawer');
  await updateDCSConfig();
  await openRoute('Support', {screen: 'SupportSearch'});
  const searchFor = (id: string) =>
    fireEvent.changeText(screen.getByPlaceholderText('Enter Incident ID'), id);
  // Forgets the calls made while opening the screen, so that the next check sees only those of the
  // search.
  marketplace.calls.length = 0;

  searchFor('..');
  await screen.findByText(/^No ticket found for '\.\.'/);
  expect(marketplace.calls.filter(({path}) => !path.includes('ingestion'))).toEqual([]);

  // Status 0 stands for no answer, which must lead to RETRY and not to "No ticket found".
  marketplace.next({path: 'IN25120400', status: 0, times: 4});
  // With the blank that a keyboard adds to what it completes.
  searchFor('IN25120400 ');
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('The package size is refused');
  act(() => rememberReply('IN25120400'));
  searchFor('');
  searchFor('a/b');
  await screen.findByText(/^No ticket found for 'a\/b'/);
  // The slash is encoded, so the id stays one segment of the path.
  expect(marketplace.calls.at(-1)?.path).toBe('/support/issues/a%2Fb');
  searchFor('IN25120400');
  await screen.findByText('Replied');
});
