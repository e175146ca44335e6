import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {type PickedDocument} from '@/platform/documentPicker';
import {pickPhotos} from '@/platform/photoPicker';
import {upload} from '@/platform/uploads';
import {navigationRef} from '@/runtime/links';
import {type ReturnLine} from '.';
import {nameOf, sendProof} from './draft/proofs';

const mayTakeLong = {timeout: 15_000};

/** The demo shop's first return that can be claimed for. */
const eligible = 'OI43100501';

const photo = (name: string): PickedDocument => ({
  uri: `file:///cache/${name}`,
  name,
  size: 100,
  type: 'image/jpeg',
});

const stored = (path: string) => ({status: 200, headers: {}, body: JSON.stringify({url: path})});

beforeEach(() => {
  jest
    .mocked(upload)
    .mockReset()
    .mockImplementation(async ({file}) => stored(`https://files.test/attachments/9/${file.name}`));
});

const graphQL = (marketplace: Marketplace, name: string) =>
  marketplace.calls
    .filter(({text}) => text.includes(name))
    .map(({text}) => JSON.parse(text) as {variables: Record<string, unknown>});

type Marketplace = Awaited<ReturnType<typeof openMarketplace>>;

async function openForm(plan?: Parameters<Marketplace['next']>[0]) {
  const marketplace = await openMarketplace('demo');
  if (plan) marketplace.next(plan);
  const returnDetails = {order_item_id: eligible};
  await openRoute('TVG', {screen: 'TVGValidation', params: {returnDetails}}, ['Notifications']);
  await screen.findByText('Type of product having issue', {}, mayTakeLong);
  return marketplace;
}

async function choose(title: string, option: string) {
  await waitFor(() => expect(screen.getByLabelText(new RegExp(`^${title}`))).toBeEnabled());
  fireEvent.press(screen.getByLabelText(new RegExp(`^${title}`)));
  await press(option);
}

async function addPhotos(tile: number, ...names: string[]) {
  jest.mocked(pickPhotos).mockResolvedValueOnce(names.map(photo));
  fireEvent.press(screen.getAllByText('Upload')[tile]);
  fireEvent.press(await screen.findByText('Upload photo from Gallery'));
  await waitFor(() =>
    expect(screen.queryByText('Upload photo from Gallery')).not.toBeOnTheScreen(),
  );
}

async function fillIn() {
  await choose('Type of product having issue', 'Main Product');
  await choose('Type of issue with product', 'Damaged');
  fireEvent.changeText(screen.getByPlaceholderText('Type something'), ' Broken ');
}

test('a claim names exactly the photos that stayed, and goes out again after a failure', async () => {
  const marketplace = await openForm();
  await fillIn();
  await addPhotos(0, 'label.jpg');
  const failure = {status: 500, headers: {}, body: ''};
  jest.mocked(upload).mockResolvedValueOnce(failure).mockResolvedValueOnce(failure);
  await addPhotos(1, 'lost.jpg', 'front.jpg', 'back.jpg', 'side.jpg');
  await screen.findByText('Image Upload Failed, in API');
  fireEvent.press(screen.getByText('Submit'));
  expect(graphQL(marketplace, 'createClaim')).toEqual([]);
  fireEvent.press(screen.getAllByLabelText('Remove TVG_File_0.jpg')[1]);
  fireEvent.press(screen.getByLabelText('Retry TVG_File_1.jpg'));
  await waitFor(() =>
    expect(screen.queryByLabelText('Retry TVG_File_1.jpg')).not.toBeOnTheScreen(),
  );
  fireEvent.press(screen.getByLabelText('Remove TVG_File_2.jpg'));

  // Whatever is not a plain yes is a failure.
  marketplace.next({path: 'createClaim', body: {data: {createClaim: null}}});
  fireEvent.press(screen.getByText('Submit'));
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('TVG Claim Submitted', {}, mayTakeLong);
  const [first, second] = graphQL(marketplace, 'createClaim');
  expect(second).toEqual(first);
  expect(first.variables).toMatchObject({
    order_id: 'OD4310050',
    order_item_id: eligible,
    return_id: 'RT5219',
    product_type: 'Main Product',
    issue_type: 'Damaged',
    description: ' Broken ',
    attachments: [
      {name: 'TVG_File_0.jpg', path: '/attachments/9/TVG_File_0.jpg'},
      {name: 'TVG_File_1.jpg', path: '/attachments/9/TVG_File_1.jpg'},
      {name: 'TVG_File_3.jpg', path: '/attachments/9/TVG_File_3.jpg'},
    ],
  });
});

test('a claim that is filed late calls nobody back from where a notification has led', async () => {
  const marketplace = await openForm();
  await fillIn();
  await addPhotos(0, 'label.jpg');
  await addPhotos(1, 'front.jpg', 'back.jpg');
  const answered = moment();
  marketplace.next({path: 'createClaim', after: answered.comes});
  fireEvent.press(screen.getByText('Submit'));
  await waitFor(() => expect(graphQL(marketplace, 'createClaim')).toHaveLength(1));
  await goTo('Notifications', {screen: 'Settings'});
  await act(async () => answered.come());
  await screen.findByText('TVG Claim Submitted', {}, mayTakeLong);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Settings');
  act(() => navigationRef.goBack());
  await screen.findByText('Claims raised by you', {}, mayTakeLong);
});

test('nothing is sent while a photo is on its way', async () => {
  const marketplace = await openForm();
  await fillIn();
  await addPhotos(0, 'label.jpg');
  let arrive = () => {};
  const arrival = new Promise<ReturnType<typeof stored>>(resolve => {
    arrive = () => resolve(stored('/attachments/late.jpg'));
  });
  jest.mocked(upload).mockReturnValueOnce(arrival);
  await addPhotos(1, 'late.jpg', 'front.jpg');
  fireEvent.press(screen.getByText('Submit'));
  await screen.findByText('Your photos are still being uploaded.');
  expect(graphQL(marketplace, 'createClaim')).toEqual([]);
  await act(async () => arrive());
  // The second tap comes before the first has been drawn.
  const submit = screen.getByText('Submit');
  await act(async () => [submit, submit].forEach(button => fireEvent.press(button)));
  await screen.findByText('TVG Claim Submitted', {}, mayTakeLong);
  expect(graphQL(marketplace, 'createClaim')).toHaveLength(1);
});

test('another product takes its issue along; options that failed can be asked for again', async () => {
  const marketplace = await openForm({path: 'getProductTypes', status: 500, times: 2});
  fireEvent.press(await screen.findByText('RETRY'));
  await fillIn();
  marketplace.next({path: 'getIssueTypes', status: 500});
  await choose('Type of product having issue', 'Packaging');
  await screen.findByText('Type of issue with product is required');
  expect(screen.getByLabelText(/^Type of issue with product/)).toBeDisabled();
  fireEvent.press(await screen.findByText('RETRY'));
  await choose('Type of issue with product', 'Brand box missing');
});

test('what the server leaves out of its prompts is said in our own words', async () => {
  const photoProofText = {__typename: 'ClaimsText', default: 'Show all sides.'};
  const getTvgConfig = {
    __typename: 'ClaimsConfig',
    photoProofImageLinks: null,
    shippingLabelImageLinks: null,
    shippingLabelText: null,
    photoProofText,
    photoGuideLineURL: null,
    maxReturnApprovedDays: null,
    maxReturnDeliveredDays: null,
    showFairUsagePolicyCount: null,
    termsAndConditionsTexts: null,
    tvgNotEligibleLink: null,
  };
  await openForm({path: 'getTvgConfig', body: {data: {getTvgConfig}}});
  await screen.findByText('Show all sides.');
  // Nobody has touched the form: it finds no fault with it yet.
  expect(screen.queryByText(/is required|Please upload/)).not.toBeOnTheScreen();
  screen.getByText(/^The photo must show the Tracking ID, Order ID and shipping address/);
});

test('leaving a claim asks first, once something is written', async () => {
  await openForm();
  await goTo('TVG', {screen: 'TVGHome'});
  await screen.findByText('Claims raised by you', {}, mayTakeLong);
  await goTo('TVG', {screen: 'TVGValidation', params: {returnDetails: {order_item_id: eligible}}});
  await fillIn();
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  fireEvent.press(await screen.findByText('Cancel'));
  screen.getByText('Type of product having issue');
  await waitFor(() => expect(screen.queryByText('Discard')).not.toBeOnTheScreen());
  fireEvent.press(screen.getByLabelText('Back-Icon'));
  fireEvent.press(await screen.findByText('Discard'));
  await screen.findByText('Claims raised by you', {}, mayTakeLong);
});

test('what is written of one part of an order item is kept for that part alone', async () => {
  await openMarketplace('demo');
  const textOf = async (return_id: string) => {
    const returnDetails = {order_id: 'OD4310050', order_item_id: eligible, return_id} as ReturnLine;
    await openRoute('TVG', {screen: 'TVGDraft', params: {returnDetails}});
    return screen.findByPlaceholderText('Type something', {}, mayTakeLong);
  };
  fireEvent.changeText(await textOf('RT1'), 'Torn');
  expect((await textOf('RT2')).props.value).toBe('');
  expect((await textOf('RT1')).props.value).toBe('Torn');
});

describe('the check', () => {
  const line = {
    __typename: 'ClaimsReturnLine',
    order_item_id: 'OI1',
    return_id: 'RT2',
    title: 'Kettle',
    claim_eligible: false,
    shipment_expectation: 'expect',
    claim_eligible_reason: 'Too late',
  };
  const other = {...line, order_item_id: 'OI2', title: 'Pan', claim_eligible_reason: 'Paid'};
  const otherPart = {...other, order_item_id: 'OI1', return_id: 'RT1'};
  const open = async (answer: object) => {
    const marketplace = await openMarketplace('demo');
    marketplace.next({path: 'getOrderSearch', ...answer});
    const returnDetails = {order_item_id: 'OI1', return_id: 'RT2'};
    await openRoute('TVG', {screen: 'TVGValidation', params: {returnDetails}});
    return marketplace;
  };
  const reply = (...return_item_list: object[]) => ({
    body: {data: {getOrderSearch: {__typename: 'ClaimsReturnPage', return_item_list}}},
  });

  test.each([
    ['the part that was picked, wherever it stands', reply(other, otherPart, line), /Too late/],
    ['no line but that one', reply(other, otherPart), /No record found/],
    ['what is kept by its buyer', reply({...line, shipment_expectation: 'dont_expect'}), /DO NOT/],
    [
      'what nobody has decided',
      reply({...line, claim_eligible: true, shipment_expectation: null}),
      /^Unexpected error occurred/,
    ],
  ])('shows %s', async (_what, answer, text) => {
    await open(answer);
    await screen.findByText(text, {}, mayTakeLong);
    expect(screen.queryByText('Pan')).not.toBeOnTheScreen();
  });

  test('lets the choices of the form come meanwhile', async () => {
    const marketplace = await open({lose: 'line'});
    await waitFor(() => expect(graphQL(marketplace, 'getProductTypes')).toHaveLength(1));
  });

  test('can be made again after it failed', async () => {
    await open({status: 500});
    fireEvent.press(await screen.findByText('RETRY', {}, mayTakeLong));
    await screen.findByText(/No record found/);
  });
});

test.each([
  ['gallery', photo('IMG 1.png'), 'TVG_File_4.png'],
  ['file', photo('bill 1.pdf'), 'bill 1.pdf'],
  ['file', photo('बिल.pdf'), 'TVG_File_4.pdf'],
  ['file', photo('Receipt'), 'TVG_File_4.jpeg'],
  ['gallery', {...photo('Photo'), uri: 'blob:https://seller.test/1-2'}, 'TVG_File_4.jpeg'],
] as const)('from the %s %j is called %s', (from, file, name) =>
  expect(nameOf(file, from, 4)).toBe(name),
);

test.each([
  ['https://a.test/attachments/7/attachments/b.jpg', '/attachments/7/attachments/b.jpg'],
  ['https://a.test/elsewhere/b.jpg', undefined],
])('the file at %s is named %s', async (url, path) => {
  jest.mocked(upload).mockResolvedValueOnce(stored(url));
  const {response, error} = await sendProof(photo('b.jpg'));
  expect(response?.url).toBe(path);
  expect(Boolean(error)).toBe(!path);
});

test('a photo is added once, however often that is confirmed', async () => {
  await openForm();
  fireEvent.press(screen.getAllByText('Upload')[0]);
  fireEvent.press(await screen.findByText('Take photo with camera'));
  await screen.findByTestId('photo camera');
  fireEvent.press(screen.getByLabelText('Take the photo'));
  await screen.findByText('Image Preview');
  const confirm = screen.getAllByText('Upload').at(-1)!;
  await act(async () => [confirm, confirm].forEach(button => fireEvent.press(button)));
  expect(await screen.findAllByLabelText(/^Remove TVG_File/)).toHaveLength(1);
});
