import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, DeviceEventEmitter} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import {pickDocuments} from '@/platform/documentPicker';
import {upload} from '@/platform/uploads';
import {onRepeat} from '@/runtime/net';
import {updateDCSConfig} from '@/runtime/remote';

jest.mock('@/platform/documentPicker', () => ({pickDocuments: jest.fn()}));

const params = {
  issue: {id: 'LST', issueType: 'Listings'},
  subIssue: {id: 'LST-1', issueType: 'A listing is blocked'},
};

async function openDraft(properties?: object[]) {
  const marketplace = await openMarketplace('drawer');
  await updateDCSConfig();
  if (properties) marketplace.next({path: '/schema', body: {properties}});
  await openRoute('Support', {screen: 'SupportHome'});
  await goTo('Support', {screen: 'SupportTicketDraft', params});
  await screen.findByText('SUBMIT');
  const tickets = () =>
    marketplace.calls
      .filter(({method, path}) => method === 'POST' && path === '/support/issues')
      .map(({text}) => JSON.parse(text) as object);
  return {marketplace, tickets};
}

const submit = () => fireEvent.press(screen.getByText('SUBMIT'));
const describeIt = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Describe the issue'), text);

const pick = (name: string, size: number) => {
  const file = {uri: `file:///${name}`, name, size, type: 'image/png'};
  jest.mocked(pickDocuments).mockResolvedValueOnce([file]);
  fireEvent.press(screen.getByLabelText('Upload Pictures or documents'));
};

test('a ticket waits for its files, and takes along those that arrived', async () => {
  const {tickets} = await openDraft();
  describeIt('Since Monday');
  pick('big.png', 11_000_000);
  await screen.findByText('Attachment size must NOT be more than 10MB');

  const answers: ((body: string) => void)[] = [];
  jest
    .mocked(upload)
    .mockImplementation(
      () => new Promise(resolve => answers.push(body => resolve({status: 200, headers: {}, body}))),
    );
  pick('my first.one.png', 5);
  pick('second.png', 5);
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => answers[0]('{"url":"u1"}'));
  await screen.findByText('my_first_one.png');
  submit();
  await act(async () => answers[1]('{}'));
  await screen.findByText('Something went wrong while uploading attachment');
  submit();
  expect(tickets()).toEqual([]);

  fireEvent.press(screen.getByLabelText('Remove second.png'));
  submit();
  await screen.findByText(/with Incident ID IN\d+$/);
  expect(tickets()).toEqual([
    {
      issueType: 'LST-1',
      subject: 'A listing is blocked',
      threads: [{text: 'Since Monday', createdBy: 'SELLER', contentType: 'TEXT_PLAIN'}],
      additionalFields: [
        {name: 'SELLER_EMAIL', value: 'kaveri@shop.test'},
        {name: 'CALLBACK_NUMBER', value: '9740097400'},
        {name: 'issueTypeName', value: 'Support'},
      ],
      attachments: [{fileUploadUrl: 'u1', fileName: 'my_first_one.png'}],
    },
  ]);
});

test('files that arrive together all go along', async () => {
  await openDraft();
  const arrival = moment();
  for (const name of ['one.png', 'two.png']) {
    const reply = {status: 200, headers: {}, body: JSON.stringify({url: name})};
    jest.mocked(upload).mockImplementationOnce(() => arrival.comes.then(() => reply));
    pick(name, 5);
  }
  await waitFor(() => expect(upload).toHaveBeenCalledTimes(2));
  await act(async () => arrival.come());
  await screen.findByText('two.png');
  screen.getByText('one.png');
});

test('a lost answer raises no second ticket by itself, and the form stays for another try', async () => {
  const {marketplace, tickets} = await openDraft();
  describeIt('Since Monday');
  marketplace.next({path: 'POST /support/issues', status: 0});
  submit();
  fireEvent.press(await screen.findByText('CANCEL'));
  await waitFor(() => expect(screen.queryByText('CANCEL')).not.toBeOnTheScreen());
  expect(tickets()).toHaveLength(1);
  expect(screen.getByLabelText('Describe the issue').props.value).toBe('Since Monday');
  const question = jest.spyOn(Alert, 'alert');
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  expect(question.mock.lastCall?.[0]).toBe('Discard this Ticket?');
});

test('a ticket that has arrived is not said to have failed', async () => {
  const {marketplace, tickets} = await openDraft();
  describeIt('Since Monday');
  const arrival = moment();
  marketplace.next({path: 'POST /support/issues', after: arrival.comes});
  submit();
  await act(() => jest.advanceTimersByTimeAsync(25_000));
  fireEvent.press(await screen.findByText('CANCEL'));
  arrival.come();
  describeIt('Since Tuesday');
  onRepeat(async () => false);
  submit();
  await screen.findByText('Already sent');
  // On another visit the form is still the same.
  await openRoute('Support', {screen: 'SupportHome'});
  await goTo('Support', {screen: 'SupportTicketDraft', params});
  await screen.findByText('SUBMIT');
  describeIt('Since Wednesday');
  const ask = jest.fn(async () => false);
  onRepeat(ask);
  submit();
  await waitFor(() => expect(ask).toHaveBeenCalled());
  expect(tickets()).toHaveLength(1);
});

test('why a ticket was refused is told', async () => {
  const {marketplace} = await openDraft();
  describeIt('Since Monday');
  const body = {message: 'This listing is not yours'};
  marketplace.next({path: 'POST /support/issues', status: 400, body});
  submit();
  await screen.findByText(body.message);
});

test('what the seller can not see or change keeps no ticket back', async () => {
  const {tickets} = await openDraft([
    {name: 'REQUEST_CALLBACK', type: 'SINGLE_TEXT', visible: true, required: true},
    {name: 'a', type: 'SINGLE_TEXT', visible: true, required: true, isEditable: false},
    {name: 'b', type: 'SINGLE_TEXT', visible: true, value: null, isAdditionalField: true},
    {name: 'c', type: 'SINGLE_TEXT', visible: false, value: 'x', isAdditionalField: true},
  ]);
  submit();
  await waitFor(() => expect(tickets()).toMatchObject([{additionalFields: [], attachments: []}]));
});

test('on a slow line a ticket goes out at once, and what is looked up for it comes before', async () => {
  const {marketplace, tickets} = await openDraft();
  describeIt('Since Monday');
  marketplace.next({path: 'GET /support/issues', lose: 'line'});
  submit();
  await act(async () => {});
  expect(tickets()).toHaveLength(1);
});
