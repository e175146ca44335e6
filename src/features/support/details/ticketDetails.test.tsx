import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import type * as FakePhone from '@/platform/__mocks__/notifications';
import {pickDocuments} from '@/platform/documentPicker';
import {upload} from '@/platform/uploads';
import {navigationRef, openURL} from '@/runtime/links';
import {linking} from '@/runtime/push';
import {updateDCSConfig} from '@/runtime/remote';

jest.mock('@/platform/documentPicker', () => ({pickDocuments: jest.fn()}));

const {openNotification} = jest.requireMock<typeof FakePhone>('@/platform/notifications');

const sizes = 'IN25120400';
const fees = 'IN25120407';

async function open(issueId: string) {
  const marketplace = await openMarketplace('drawer');
  await updateDCSConfig();
  await openRoute('Support', {screen: 'SupportHome'});
  const show = (id: string) =>
    goTo('Support', {
      screen: 'SupportTicketDetails',
      params: {ticket: {issueId: id}},
      pop: true,
    });
  await show(issueId);
  const asked = () =>
    marketplace.calls.filter(({path}) => path.includes('/issues/')).map(({method}) => method);
  return {marketplace, show, asked};
}

const sendButton = () => screen.getByRole('button', {name: 'Send'});
const writes = async (text: string) =>
  fireEvent.changeText(await screen.findByLabelText('Reply'), text);

test('a ticket that answers late does not take the place of the next one', async () => {
  const answer = moment();
  const {marketplace, show} = await open(fees);
  marketplace.next({path: sizes, after: answer.comes});
  await show(sizes);
  await show(fees);
  await screen.findByText('The shipping fee is ₹140, and I expected ₹70.');
  await act(async () => answer.come());
  expect(screen.queryByText('The package size is refused')).not.toBeOnTheScreen();
});

test('plain words keep their signs and lines, and a date within a sentence is readable', async () => {
  const {show} = await open(sizes);
  await screen.findByText(/size < 40 and > 38 is not allowed\. The box/);
  await show('IN25120414');
  await screen.findByText(/^Promised for \d+ \w{3}( \d{4})?, \d+:\d\d [AP]M at the latest$/);
});

test('an answer is sent as it was written, once, and stands still meanwhile', async () => {
  const answer = moment();
  const {marketplace} = await open(sizes);
  marketplace.next({path: sizes, after: answer.comes});
  await writes(' <5 pieces\n& more ');
  fireEvent.press(sendButton());
  fireEvent.press(sendButton());
  await waitFor(() => expect(screen.getByLabelText('Reply').props.editable).toBe(false));
  await act(async () => answer.come());
  await screen.findByText(/^<5 pieces\s+& more$/);
  const sent = marketplace.calls.filter(({method}) => method === 'PUT').map(({text}) => text);
  expect(sent.map(text => JSON.parse(text))).toEqual([
    {
      thread: {
        text: '&lt;5 pieces<br>&amp; more',
        createdBy: 'SELLER',
        contentType: 'TEXT_HTML',
      },
      attachments: [],
    },
  ]);
  expect(screen.getByLabelText('Reply').props.value).toBe('');
});

test('an answer is sent as soon as support says so, whenever the ticket shows it', async () => {
  const {marketplace} = await open(sizes);
  await writes('Here it is');
  marketplace.next({path: `GET /support/issues/${sizes}`, lose: 'line'});
  fireEvent.press(sendButton());
  await act(async () => {});
  screen.getByText('Your reply was sent.');
});

test('a ticket that was answered from a list is marked there, and only then', async () => {
  const marketplace = await openMarketplace('drawer');
  await updateDCSConfig();
  await openRoute('Support', {screen: 'SupportTicketList', params: {status: 'ALL'}});
  await press('The package size is refused');
  await writes('The box is 42 cm long');
  marketplace.next({path: sizes, status: 400});
  fireEvent.press(sendButton());
  await screen.findByText(/^Failed to update your reply/);
  expect(screen.queryByText('Replied', {includeHiddenElements: true})).not.toBeOnTheScreen();
  fireEvent.press(sendButton());
  await screen.findByText('Your reply was sent.');
  await screen.findByText('Pending with Orvanta');
  marketplace.next({path: 'GET /support/issues', lose: 'line'});
  act(() => navigationRef.goBack());
  await screen.findByText('Replied');
  expect(screen.getAllByText('Pending with Seller')).toHaveLength(1);
});

test('a lost answer keeps the words, and is not sent again by itself', async () => {
  const {marketplace, asked} = await open(sizes);
  await writes('Here it is');
  marketplace.next({path: sizes, status: 0, times: 9});
  fireEvent.press(sendButton());
  await screen.findByText(/^No clear answer came/, {}, {timeout: 15_000});
  expect(screen.getByLabelText('Reply').props.value).toBe('Here it is');
  expect(asked().filter(method => method === 'PUT')).toHaveLength(1);
});

test('an answer that support gets late is not sent again unasked', async () => {
  const arrival = moment();
  const {marketplace, asked} = await open(sizes);
  await writes('Here it is');
  marketplace.next({path: `PUT /support/issues/${sizes}`, after: arrival.comes});
  fireEvent.press(sendButton());
  await act(() => jest.advanceTimersByTimeAsync(25_000));
  await screen.findByText(/^No clear answer came/);

  const question = jest.spyOn(Alert, 'alert');
  fireEvent.press(sendButton());
  await waitFor(() =>
    expect(question.mock.lastCall?.[1]).toMatch(
      /^Your reply “Here it is” may have reached support already/,
    ),
  );
  const [no] = question.mock.lastCall?.[2] ?? [];
  await act(async () => no.onPress?.());
  await act(async () => arrival.come());
  fireEvent.press(sendButton());
  await screen.findByText('Your reply was sent.');
  expect(asked().filter(method => method === 'PUT')).toHaveLength(1);
});

test('an answer that is still on its way takes no words from the ticket opened since', async () => {
  const answer = moment();
  const {marketplace, show} = await open(sizes);
  await writes('Here it is');
  marketplace.next({path: sizes, after: answer.comes});
  fireEvent.press(sendButton());
  await show(fees);
  await writes('Another matter');
  await act(async () => answer.come());
  expect(screen.getByLabelText('Reply').props.value).toBe('Another matter');
  await show(sizes);
  await screen.findByText('Here it is');
});

test('who has gone on does not read that an answer was not sent while it may be there', async () => {
  const {marketplace} = await open(sizes);
  await writes('Here it is');
  const end = moment();
  marketplace.next({path: `PUT /support/issues/${sizes}`, after: end.comes, lose: 'call'});
  fireEvent.press(sendButton());
  await goTo('Support', {screen: 'SupportSearch'});
  await act(async () => end.come());
  await screen.findByText(/^“[^”]*”: No clear answer came/);
});

test('a file that support did not get is no answer', async () => {
  await open(sizes);
  jest.mocked(upload).mockResolvedValueOnce({status: 200, headers: {}, body: '{}'});
  jest
    .mocked(pickDocuments)
    .mockResolvedValueOnce([{uri: 'file:///a', name: 'a.b.pdf', size: 10_240_000, type: 'x/pdf'}]);
  fireEvent.press(await screen.findByText('Attach file'));
  const retry = await screen.findByLabelText('Retry a_b.pdf');
  screen.getByLabelText('Remove a_b.pdf');
  expect(sendButton()).toBeDisabled();

  jest.mocked(upload).mockResolvedValueOnce({status: 200, headers: {}, body: '{"url":"u"}'});
  fireEvent.press(retry);
  await waitFor(() => expect(sendButton()).toBeEnabled());

  jest
    .mocked(pickDocuments)
    .mockResolvedValueOnce([{uri: 'file:///b', name: 'b', size: 10_240_001, type: 'x/pdf'}]);
  fireEvent.press(screen.getByText('Attach file'));
  await screen.findByText(/^Attachment size must NOT be more than 10MB Unsupported filename/);

  const question = jest.spyOn(Alert, 'alert');
  fireEvent.press(screen.getAllByLabelText('Back-Icon').at(-1)!);
  expect(question.mock.lastCall?.[0]).toBe('Discard reply?');
});

test('a second file that support refuses is not taken for the first one', async () => {
  const {marketplace} = await open(sizes);
  const sends = async (name: string) => {
    jest.mocked(upload).mockResolvedValueOnce({status: 200, headers: {}, body: '{"url":"u"}'});
    jest
      .mocked(pickDocuments)
      .mockResolvedValueOnce([{uri: 'file:///a', name, size: 10_000, type: 'x/pdf'}]);
    fireEvent.press(await screen.findByText('Attach file'));
    await waitFor(() => expect(sendButton()).toBeEnabled());
    fireEvent.press(sendButton());
  };
  await sends('box.pdf');
  await screen.findAllByLabelText('Download box.pdf');
  marketplace.next({path: sizes, status: 500});
  await sends('lid.pdf');
  await screen.findByText(/^No clear answer came/);
  screen.getByLabelText('Remove lid.pdf');
});

test('a tapped notification takes no written answer away unasked', async () => {
  await open(sizes);
  await writes('Half an hour of words');
  const question = jest.spyOn(Alert, 'alert');
  const follow = jest.fn();
  linking({isLoggedIn: true, isHyperlocalSeller: false}).subscribe?.(follow);
  const custom_payload = {action_link: 'ovsellerapp://support/SupportHome'};
  openNotification({messageId: 'N1', message: JSON.stringify({custom_payload})});
  const press = (title: string) =>
    act(async () => question.mock.lastCall?.[2]?.find(({text}) => text === title)?.onPress?.());
  await press('CANCEL');
  expect(follow).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Reply').props.value).toBe('Half an hour of words');
  await act(async () => openURL('ovsellerapp://support/SupportHome'));
  await press('DISCARD');
  expect(screen.queryByLabelText('Reply')).not.toBeOnTheScreen();
});
