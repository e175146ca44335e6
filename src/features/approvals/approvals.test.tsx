import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {pickDocuments} from '@/platform/documentPicker';
import {upload} from '@/platform/uploads';
import type * as FakeFiles from '@/platform/__mocks__/files';
import {navigationRef} from '@/runtime/links';
import {whileChanging} from '@/runtime/renewal';
import {showToast} from '@/ui/overlays';

jest.mock('@/platform/documentPicker', () => ({pickDocuments: jest.fn()}));

const {disk, reply: file, server} = jest.requireMock<typeof FakeFiles>('@/platform/files');

const mayTakeLong = {timeout: 10_000};
const QUESTIONNAIRE = '/regulations/questionnaire';

const reply = (value: string) => ({status: 200, headers: {}, body: JSON.stringify({value})});
const refusal = {status: 500, headers: {}, body: ''};
/** The server has answered, but kept no document. */
const emptyReply = {status: 200, headers: {}, body: ''};

const pick = (name: string, button: string) => {
  const file = {uri: `file://${name}`, name, size: 5, type: 'application/pdf'};
  jest.mocked(pickDocuments).mockResolvedValueOnce([file]);
  fireEvent.press(screen.getByText(button));
};

const uploadFailed = 'Something went wrong while uploading attachment';

const submit = () => act(async () => fireEvent.press(screen.getByLabelText('Submit')));

async function apply(params: object) {
  const marketplace = await openMarketplace('demo');
  await openRoute('Listings');
  await screen.findByText('Active', {}, mayTakeLong);
  await goTo('Listings', {screen: 'BrandApprovalForm', params});
  await screen.findByLabelText('Submit', {}, mayTakeLong);
  const sent = () =>
    marketplace.calls
      .filter(({method, path}) => method === 'POST' && path === QUESTIONNAIRE)
      .map(({text}) => JSON.parse(text));
  return {...marketplace, sent};
}

test('an application never leaves without its document, and is filed once', async () => {
  const {sent} = await apply({vertical: 'honey'});
  fireEvent.changeText(screen.getByLabelText('FSSAI licence number'), '1152');

  const slow = moment();
  jest.mocked(upload).mockImplementationOnce(() => slow.comes.then(() => emptyReply));
  pick('licence.pdf', 'UPLOAD LICENCE');
  await screen.findByText('licence.pdf');
  await submit();
  screen.getByText('Document is still uploading');
  await act(async () => slow.come());
  await submit();
  screen.getByText(uploadFailed);
  expect(sent()).toEqual([]);

  jest.mocked(upload).mockResolvedValueOnce(reply('uploads/licence.pdf'));
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText('Remove');
  const button = screen.getByLabelText('Submit');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(screen.queryByLabelText('Submit')).not.toBeOnTheScreen());
  expect(sent()).toEqual([
    {
      questionnaire_response: [
        expect.objectContaining({key: 'licence_number', data: [{value: '1152'}]}),
        expect.objectContaining({key: 'licence', data: [{value: 'uploads/licence.pdf'}]}),
      ],
      ignore_warnings: false,
      server_data: {vertical: 'honey', version: '3'},
    },
  ]);
});

test('the newest document answers; one that failed is left out only when the seller removes it', async () => {
  const {sent} = await apply({vertical: 'toy', brand: 'Kilkari'});
  fireEvent.press(screen.getByLabelText('What is your relation to the brand?, -- Select --'));
  await press('I own it');
  await screen.findByText('UPLOAD CERTIFICATE');
  await screen.findByText('UPLOAD CERTIFICATE');

  const first = moment();
  jest
    .mocked(upload)
    .mockImplementationOnce(() => first.comes.then(() => reply('old')))
    .mockResolvedValueOnce(reply('new'))
    .mockResolvedValueOnce(refusal);
  pick('old.pdf', 'UPLOAD CERTIFICATE');
  await screen.findByText('old.pdf');
  pick('new.pdf', 'UPLOAD CERTIFICATE');
  await screen.findByText('Remove');
  await act(async () => first.come());
  pick('logo.png', 'UPLOAD LOGO');
  await screen.findByText('Retry');
  await submit();
  screen.getByText(uploadFailed);
  expect(sent()).toEqual([]);

  fireEvent.press(screen.getAllByText('Remove').at(-1)!);
  await submit();
  await waitFor(() => expect(sent()).toHaveLength(1));
  const [{questionnaire_response}] = sent();
  expect(
    questionnaire_response.map(({key, data}: {key: string; data: unknown}) => [key, data]),
  ).toEqual([
    ['role', [{value: 'OWNER'}]],
    ['certificate', [{value: 'new'}]],
  ]);
});

test('a document that was to take the place of an earlier one is never left out silently', async () => {
  const {next, sent} = await apply({vertical: 'tea'});
  const licence = {
    key: 'licence',
    type: 'BUTTON',
    action: 'DOC_UPLOAD',
    text: 'Upload licence',
    is_mandatory: true,
    default_value: [{value: 'uploads/old.pdf'}],
  };
  next({path: QUESTIONNAIRE, body: {questions: [licence]}});
  const params = {vertical: 'honey'};
  await goTo('Listings', {screen: 'BrandApprovalForm', params, pop: true});
  await waitFor(() =>
    expect(screen.queryByLabelText('FSSAI licence number')).not.toBeOnTheScreen(),
  );
  jest.mocked(upload).mockResolvedValueOnce(refusal);
  await screen.findByText('UPLOAD LICENCE');
  pick('new.pdf', 'UPLOAD LICENCE');
  await screen.findByText('Retry');
  await submit();
  screen.getByText(uploadFailed);
  expect(sent()).toEqual([]);
});

test('an application that opens over another begins without its answers', async () => {
  await apply({vertical: 'honey'});
  fireEvent.changeText(screen.getByLabelText('FSSAI licence number'), '1152');
  const params = {vertical: 'tea'};
  await goTo('Listings', {screen: 'BrandApprovalForm', params, pop: true});
  const field = await screen.findByLabelText('FSSAI licence number');
  expect(field.props.value).toBe('');

  const open = (brand: string) =>
    goTo('Listings', {screen: 'BrandApprovalForm', params: {vertical: 'toy', brand}});
  const unanswered = 'What is your relation to the brand?, -- Select --';
  await open('Kilkari');
  fireEvent.press(await screen.findByLabelText(unanswered));
  fireEvent.press(await screen.findByText('I own it'));
  await screen.findByLabelText('What is your relation to the brand?, I own it');
  await open('Lattoo');
  await screen.findByLabelText(unanswered);
});

test('a refused application keeps its answers and says why', async () => {
  const {next, sent} = await apply({vertical: 'toy', brand: 'Kilkari'});
  fireEvent.press(screen.getByLabelText('What is your relation to the brand?, -- Select --'));
  fireEvent.press(await screen.findByText('I own it'));
  await screen.findByText('UPLOAD CERTIFICATE');
  jest.mocked(upload).mockResolvedValueOnce(reply('certificate'));
  pick('certificate.pdf', 'UPLOAD CERTIFICATE');
  await screen.findByText('Remove');
  next({path: QUESTIONNAIRE, status: 400, body: {message: 'Too many open requests'}});
  await submit();
  await screen.findByText('Too many open requests');
  screen.getByText('certificate.pdf');
  fireEvent.changeText(screen.getByLabelText('Trademark number'), '4410298');
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('Successfully submitted for Brand approval');
  expect(sent()[1].questionnaire_response).toContainEqual(
    expect.objectContaining({key: 'number', data: [{value: '4410298'}]}),
  );
});

test('requests fit the status that was chosen last, however slowly others come', async () => {
  const {next} = await openMarketplace('demo');
  await openRoute('BrandApproval', {screen: 'BrandApprovalHome', params: {filter: 'EXPIRED'}});
  await screen.findByText('Request ID: BA-10356', {}, mayTakeLong);
  const slow = moment();
  next({path: '/approval_requests', after: slow.comes});
  fireEvent.press(screen.getByText('In Processing', {exact: true}));
  fireEvent.press(screen.getByText('Disapproved'));
  await screen.findByText('Request ID: BA-10455');
  await act(async () => slow.come());
  expect(screen.queryByText('Request ID: BA-10431')).not.toBeOnTheScreen();
});

test('requests stay when only their statuses fail, which can be asked for again', async () => {
  const {next} = await openMarketplace('demo');
  next({path: '/regulations/filter', status: 500, delay: 5000});
  await openRoute('BrandApproval', {screen: 'BrandApprovalHome', params: {filter: 'EXPIRED'}});
  const request = await screen.findByText('Request ID: BA-10356', {}, mayTakeLong);
  await press('RETRY');
  await screen.findByText('In Processing', {exact: true});
  expect(request).toBeOnTheScreen();
});

test('a request that is found late stays closed while another id is written', async () => {
  const {next} = await openMarketplace('demo');
  await openRoute('BrandApproval', {screen: 'BrandApprovalDetailsSearch'});
  const field = await screen.findByPlaceholderText('Search by a Request ID', {}, mayTakeLong);
  const slow = moment();
  next({path: '/questionnaire/BA-10455', after: slow.comes});
  fireEvent.changeText(field, 'BA-10455');
  fireEvent(field, 'submitEditing');
  fireEvent.changeText(field, 'BA-1048');
  await act(async () => slow.come());
  expect(navigationRef.getCurrentRoute()?.name).toBe('BrandApprovalDetailsSearch');
  fireEvent.changeText(field, 'BA-10482');
  fireEvent(field, 'submitEditing');
  await screen.findByText('Request ID: BA-10482');
});

test('a request that is found late leads nobody away from another page', async () => {
  const {next} = await openMarketplace('demo');
  await openRoute('BrandApproval', {screen: 'BrandApprovalDetailsSearch'}, ['Notifications']);
  const field = await screen.findByPlaceholderText('Search by a Request ID', {}, mayTakeLong);
  const slow = moment();
  next({path: '/questionnaire/BA-10455', after: slow.comes});
  fireEvent.changeText(field, 'BA-10455');
  fireEvent(field, 'submitEditing');
  await goTo('Notifications', {screen: 'Settings'});
  await act(async () => slow.come());
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Settings');
});

test('every search asks, and its text is there on the way back', async () => {
  const {next, calls} = await openMarketplace('demo');
  await openRoute('BrandApproval', {screen: 'BrandApprovalDetailsSearch'});
  const field = await screen.findByPlaceholderText('Search by a Request ID', {}, mayTakeLong);
  next({path: '/questionnaire/BA-10455', status: 500, body: {}});
  // With the blank that a keyboard adds to what it completes.
  fireEvent.changeText(field, 'BA-10455 ');
  fireEvent(field, 'submitEditing');
  // Which tells nothing of the request.
  await screen.findByText('Something went wrong. Please try again.');
  fireEvent(field, 'submitEditing');
  await screen.findByText('Request ID: BA-10455');
  // What the search has found is shown, and asked for again once it may have changed.
  const asked = () => calls.filter(({path}) => path === '/regulations/questionnaire/BA-10455');
  expect(asked()).toHaveLength(2);
  await act(() => whileChanging(['approvals'], async () => {}));
  await waitFor(() => expect(asked()).toHaveLength(3));
  await act(async () => navigationRef.goBack());
  await screen.findByLabelText(/^BA-10455 \(/);
  expect(field).toHaveDisplayValue('BA-10455');

  fireEvent.changeText(field, 'BA-1');
  fireEvent(field, 'submitEditing');
  await screen.findByText('Search Again...');
  fireEvent(field, 'focus');
  screen.getByLabelText(/^BA-10455 \(/);
});

test('a request is loaded whatever its link claims, and its documents can be kept', async () => {
  await openMarketplace('demo');
  const params = {id: 'BA-10455', request: '1'};
  await openRoute('BrandApproval', {screen: 'BrandApprovalDetail', params});
  await screen.findByText(/The certificate names another owner/, {}, mayTakeLong);

  const download = () => fireEvent.press(screen.getByLabelText('Download Procurement Invoice'));
  server.answer = () => file(404, '');
  download();
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('Download Failed'));
  expect([...disk]).toEqual([]);
  server.answer = url => file(200, `%PDF ${url.replace(/.*\/v\d+/, '')}`);
  download();
  await waitFor(() =>
    expect([...disk]).toEqual([
      ['downloads/BA-10455-invoice.pdf', '%PDF /regulations/document/BA-10455/invoice.pdf'],
    ]),
  );
});
