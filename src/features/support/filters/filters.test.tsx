import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {updateDCSConfig} from '@/runtime/remote';

async function openFilters() {
  const marketplace = await openMarketplace('drawer');
  await updateDCSConfig();
  await openRoute('Support', {screen: 'SupportTicketList', params: {status: 'RESOLVED'}});
  fireEvent.press(await screen.findByLabelText('Filter'));
  await screen.findByText('Payments');
  // Looked up anew at each call, since the list asks again whenever its filters or the day change.
  const lastQuery = () => marketplace.calls.findLast(({path}) => path === '/support/issues')?.query;
  return {marketplace, lastQuery};
}

test('a fixed range ends today, also in a list that stays open over midnight', async () => {
  // Months count from 0, so this is 30 March 2026, two minutes before midnight.
  jest.setSystemTime(new Date(2026, 2, 30, 23, 58));
  const {lastQuery} = await openFilters();
  fireEvent.press(screen.getByText('Creation date'));
  fireEvent.press(await screen.findByText('Last Month'));
  fireEvent.press(screen.getAllByText('Apply')[0]);
  await waitFor(() =>
    expect(lastQuery()).toMatchObject({startDate: '2026-02-28', endDate: '2026-03-30'}),
  );
  // Three minutes from 23:58 lead to 00:01 on 31 March. One month back from there is 28 February
  // again, as that month has no 31st, so only the end date moves.
  await act(() => jest.advanceTimersByTimeAsync(3 * 60_000));
  expect(lastQuery()).toMatchObject({startDate: '2026-02-28', endDate: '2026-03-31'});
});

test('sub-issues are those of the issue type chosen last, and go with it', async () => {
  const answer = moment();
  const {marketplace, lastQuery} = await openFilters();
  // The sub-issues of Payments are held back until answer.come(), which is called when those of
  // Returns are already shown. The late answer must not take their place.
  marketplace.next({path: '/issueTypes/PAY', after: answer.comes});
  fireEvent.press(screen.getByText('Payments'));
  fireEvent.press(screen.getByText('Returns'));
  fireEvent.press(screen.getByText('Sub issue type'));
  await screen.findByText('A return has not arrived');
  await act(async () => answer.come());
  expect(screen.queryByText('A payment is missing')).not.toBeOnTheScreen();

  fireEvent.press(screen.getByText('A return has not arrived'));
  fireEvent.press(screen.getAllByText('Apply')[0]);
  await waitFor(() =>
    expect(lastQuery()).toMatchObject({status: 'RESOLVED', issueTypeId: 'RET-2'}),
  );

  fireEvent.press(await screen.findByLabelText('Filter, filters applied'));
  // The category says it, too.
  fireEvent.press((await screen.findAllByText('Returns'))[1]);
  // Pressing the marked issue type again takes its mark away. Without that mark the sub-issue
  // category is not built, and its own mark is dropped in the same change.
  expect(screen.queryByText('Sub issue type')).not.toBeOnTheScreen();
  fireEvent.press(screen.getAllByText('Apply')[0]);
  await waitFor(() => expect(lastQuery()).not.toHaveProperty('issueTypeId'));
});

test('filters stay at work when they are applied again before their lists are there', async () => {
  const {marketplace, lastQuery} = await openFilters();
  fireEvent.press(screen.getByText('Status'));
  fireEvent.press(await screen.findByText('Settled'));
  fireEvent.press(screen.getAllByText('Apply')[0]);
  await waitFor(() => expect(lastQuery()).toMatchObject({ssstatus: 'SETTLED'}));

  // With the status list failing, the category has only its stored marks to offer, and applying
  // must still send SETTLED.
  marketplace.next({path: '/support/status', status: 500});
  fireEvent.press(await screen.findByLabelText('Filter, filters applied'));
  fireEvent.press(await screen.findByText('Status'));
  await screen.findByText('Something went wrong!');
  fireEvent.press(screen.getAllByText('Apply')[0]);
  // The panel has to be gone before the query is read, or the check would pass without the second
  // Apply having done anything.
  await waitFor(() => expect(screen.queryByText('Status')).not.toBeOnTheScreen());
  screen.getByLabelText('Filter, filters applied');
  expect(lastQuery()).toMatchObject({ssstatus: 'SETTLED'});
});
