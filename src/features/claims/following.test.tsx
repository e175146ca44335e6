import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import type * as FakeFiles from '@/platform/__mocks__/files';
import {pickPhotos} from '@/platform/photoPicker';
import {upload} from '@/platform/uploads';
import {getSellerData, setSellerLoginData} from '@/runtime/stores';
import {filesOf, pictureAddress} from './details/incidentFiles';
import {type Incident, type IncidentFile} from './details/requests.types';
import {downloadReport} from './home/downloadReport';

const {server} = jest.requireMock<typeof FakeFiles>('@/platform/files');
const mayTakeLong = {timeout: 15_000};

const uploaded = (url?: string) => ({status: 200, headers: {}, body: JSON.stringify({url})});

async function openClaim(claimId = 'CLM2612260115') {
  const marketplace = await openMarketplace('demo');
  await openRoute('TVG', {screen: 'TVGTicketDetails', params: {claimId}});
  const field = await screen.findByLabelText('Reply', {}, mayTakeLong);
  const replies = () =>
    marketplace.calls
      .filter(({text}) => text.includes('updateTvgClaimConversation'))
      .map(({text}) => JSON.parse(text) as {variables: Record<string, unknown>});
  return {marketplace, field, replies};
}

async function attach(...names: string[]) {
  const photos = names.map(name => ({uri: `file:///${name}`, name, size: 9, type: 'image/jpeg'}));
  jest.mocked(pickPhotos).mockResolvedValueOnce(photos);
  fireEvent.press(screen.getByText('Attach file'));
  fireEvent.press(await screen.findByText('Upload photo from Gallery'));
}

test('a reply that did not arrive stays, and so do the files that failed', async () => {
  const {marketplace, field, replies} = await openClaim();
  jest.mocked(upload).mockResolvedValueOnce(uploaded()).mockResolvedValueOnce(uploaded('/a/2'));
  await attach('lost.jpg', 'box.jpg');
  await screen.findByLabelText('Retry lost.jpg');
  fireEvent.changeText(field, ' <5 kg & "closed" ');

  const body = {
    data: {updateTvgClaimConversation: {__typename: 'ClaimsReplyResult', status: 'queued'}},
  };
  marketplace.next({path: 'updateTvgClaimConversation', body});
  fireEvent.press(screen.getByText('Send'));
  await screen.findByText('Failed to update your reply. Please try after some time.');
  expect(field.props.value).toBe(' <5 kg & "closed" ');

  fireEvent.press(screen.getByText('Send'));
  await waitFor(() => expect(field.props.value).toBe(''));
  expect(replies().at(-1)?.variables).toMatchObject({
    thread: {text: '&lt;5 kg &amp; "closed"', createdBy: 'SELLER', contentType: 'TEXT_HTML'},
    attachments: [{fileName: 'box.jpg', fileUploadUrl: '/a/2'}],
  });
  screen.getByLabelText('Retry lost.jpg');
  expect(screen.queryByLabelText('Remove box.jpg')).not.toBeOnTheScreen();
  await screen.findByText('IN PROCESSING');
});

test('on a slow line, too, the list shows at once that a claim was answered', async () => {
  const marketplace = await openMarketplace('demo');
  const params = {status: 'SELLER_PENDING'};
  await openRoute('TVG', {screen: 'TVGTicketList', params});
  fireEvent.press(await screen.findByText('CLM2612260115', {}, mayTakeLong));
  fireEvent.changeText(await screen.findByLabelText('Reply', {}, mayTakeLong), 'Here it is');
  marketplace.next({path: 'getTvgClaims', lose: 'line'});
  fireEvent.press(screen.getByText('Send'));
  await screen.findByText('IN PROCESSING');
  fireEvent.press(screen.getByLabelText('Back-Icon'));
  await screen.findByText('CLM2612260115');
  screen.getByText('IN PROCESSING');
  // By now the marketplace counts 2 of them.
  await screen.findByText('Showing 3 tickets');
});

test('while a reply is sent, nothing can be typed that would be lost', async () => {
  const {marketplace, field} = await openClaim();
  fireEvent.changeText(field, 'Here it is');
  let answer = () => {};
  const after = new Promise<void>(resolve => (answer = resolve));
  marketplace.next({path: 'updateTvgClaimConversation', after});
  fireEvent.press(screen.getByText('Send'));
  await waitFor(() => expect(field.props.editable).toBe(false));
  marketplace.next({path: 'getClaimConversation', status: 500});
  await act(async () => answer());
  await waitFor(() => expect(field.props.editable).toBe(true));
  // It has arrived, but can't be shown yet.
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('Here it is');
});

test('a conversation that failed can be asked for again; an undecided claim shows no amount', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'getClaimConversation', status: 500});
  const params = {claimId: 'CLM2612260116'};
  await openRoute('TVG', {screen: 'TVGTicketDetails', params});
  await screen.findByText(/^Unexpected error occurred while loading/, {}, mayTakeLong);
  fireEvent.press(screen.getByText('More Details'));
  screen.getByText(/^Price: ₹/);
  expect(screen.queryByText(/Approved Amount/)).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('The parcel came back open, and the product is broken.');
});

test.each(['box & bill.jpg', '#2.PNG', 'a+b.gif'])('the picture "%s" is found', fileName => {
  const file = {id: '7', fileName} as IncidentFile;
  const {searchParams} = new URL(pictureAddress(file, 'TVG1') ?? '');
  expect(searchParams.get('filename')).toBe(fileName);
});

test('a file stands under the message of its moment, or else under the last', () => {
  const file = (id: string, createdDate: string) => ({id, fileName: id, createdDate, size: 1});
  const threads = ['1', '2'].map(createdDate => ({createdDate})) as Incident['threads'];
  const attachments = [file('a', '1'), file('b', '2'), file('c', '3')];
  const incident = {referenceNumber: 'TVG1', threads, attachments} as Incident;
  expect(
    [0, 1].map(index =>
      filesOf(incident, index)
        .map(({id}) => id)
        .join(),
    ),
  ).toEqual(['a', 'b,c']);
});

test('the report is asked for once, by the seller, whatever their address holds', async () => {
  await openMarketplace('demo');
  const seller = getSellerData()!;
  setSellerLoginData({...seller, profile: {...seller.profile, email_id: 'asha+shop@a.test'}});
  const asked = jest.spyOn(server, 'answer');
  await Promise.all([downloadReport(), downloadReport()]);
  expect(asked).toHaveBeenCalledTimes(1);
  const {searchParams} = new URL(asked.mock.lastCall![0]);
  expect(searchParams.get('requested_by')).toBe('asha+shop@a.test');
});
