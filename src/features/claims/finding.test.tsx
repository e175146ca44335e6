import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {openRoute} from '@test/renderFeature';
import {askForCamera} from '@/platform/cameraPermission';
import {navigationRef} from '@/runtime/links';
import {ftueStorage} from '@/ui/tutorial';
import {createClaim} from './draft/requests';
import {readOrderId} from './find/FindReturnScreen';
import {type RiskProfile} from './shared/requests.types';
import {noticeOf} from './shared/risk';

const mayTakeLong = {timeout: 15_000};

/** How the marketplace looks at the seller, when it is asked the next time. */
const judged = (risk_profile: string) => ({
  path: 'payments_getRiskProfileData',
  body: {
    data: {
      payments_getRiskProfileData: {
        __typename: 'ClaimsRiskProfile',
        risk_profile,
        reason: null,
        date: null,
        mitigating_actions: null,
      },
    },
  },
});

const screenInFront = () => navigationRef.getCurrentRoute()?.name;

describe('the scanner', () => {
  const assist = 'Scan correct barcode on shipping label';

  async function openScanner() {
    await ftueStorage.completeFTUE('tvg-scanner');
    const marketplace = await openMarketplace('demo');
    await openRoute('TVG', {screen: 'TVGScanner'});
    const camera = await screen.findByTestId('camera', {}, mayTakeLong);
    const lookUps = () => marketplace.calls.filter(({path}) => path === '/returns').length;
    const read = async (data: string) => {
      const before = lookUps();
      act(() => void fireEvent(camera, 'read', {data}));
      await waitFor(() => expect(lookUps()).toBe(before + 1));
      await waitFor(() => expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen());
    };
    return {marketplace, camera, lookUps, read};
  }

  test('shows the right label after four unknown ones, and reads nothing behind that', async () => {
    const {camera, lookUps, read} = await openScanner();
    for (const code of ['A', 'B', 'C']) await read(code);
    expect(screen.queryByText(assist)).not.toBeOnTheScreen();
    // The same label again at once is no further miss.
    await act(async () => void fireEvent(camera, 'read', {data: 'C'}));
    expect(lookUps()).toBe(3);
    await read('D');
    await screen.findByText(assist);
    await act(async () => void fireEvent(camera, 'read', {data: 'RTN61019'}));
    expect(lookUps()).toBe(4);
    await act(async () => fireEvent.press(screen.getByText('OK')));
    await read('RTN61019');
    await waitFor(() => expect(screenInFront()).toBe('TVGDraft'), mayTakeLong);
  });

  test('says that a look-up failed, and tries again after a pause', async () => {
    const {marketplace, camera, lookUps, read} = await openScanner();
    marketplace.next({path: '/returns', status: 500});
    await read('RTN61019');
    await screen.findByText(/^Unexpected error occurred/);
    // The camera still sees the same label.
    await act(async () => void fireEvent(camera, 'read', {data: 'RTN61019'}));
    expect(lookUps()).toBe(1);
    await act(() => jest.advanceTimersByTimeAsync(2000));
    await read('RTN61019');
    await waitFor(() => expect(screenInFront()).toBe('TVGDraft'), mayTakeLong);
  });

  test('leads to the claim for a return that claims know by another id', async () => {
    const {marketplace, read} = await openScanner();
    const returned = {return_id: 5219, order: {order_item_id: 'OI43100501'}};
    marketplace.next({path: '/returns', body: {count: 1, returns: [returned]}});
    await read('RTN61019');
    await waitFor(() => expect(screenInFront()).toBe('TVGDraft'), mayTakeLong);
  });

  test.each([
    [2, 'Return ID: 2'],
    [3, /^No record found/],
  ])('of the parts 1 and 2 a label for %i leads to "%s"', async (return_id, text) => {
    const {marketplace, read} = await openScanner();
    const order_item_id = 'OI43100501';
    const returned = {return_id, order: {order_item_id}};
    marketplace.next({path: '/returns', body: {count: 1, returns: [returned]}});
    const return_item_list = ['1', '2'].map(return_id => ({
      __typename: 'ClaimsReturnLine',
      order_item_id,
      return_id,
      claim_eligible: return_id === '2',
      shipment_expectation: 'expect',
    }));
    const getOrderSearch = {__typename: 'ClaimsReturnPage', return_item_list};
    marketplace.next({path: 'getOrderSearch', body: {data: {getOrderSearch}}});
    await read('RTN61019');
    await screen.findByText(text, {}, mayTakeLong);
  });

  test('without a camera the returns themselves are there to choose from', async () => {
    jest.mocked(askForCamera).mockResolvedValueOnce('denied');
    await openMarketplace('demo');
    await openRoute('TVG', {screen: 'TVGScanner'});
    const [returned] = await screen.findAllByText('ELIGIBLE', {}, mayTakeLong);
    fireEvent.press(returned);
    await waitFor(() => expect(screenInFront()).toBe('TVGDraft'), mayTakeLong);
  });
});

describe('the search', () => {
  async function openSearch(risk?: string) {
    const marketplace = await openMarketplace('demo');
    if (risk) marketplace.next(judged(risk));
    await openRoute('TVG', {screen: 'TVGSearchIssue'});
    const field = await screen.findByPlaceholderText(/^Enter Order ID/, {}, mayTakeLong);
    const searched = () =>
      marketplace.calls
        .filter(({text}) => text.includes('getOrderSearch'))
        .map(({text}) => (JSON.parse(text) as {variables: {query: string}}).variables.query);
    return {marketplace, searched, type: (text: string) => fireEvent.changeText(field, text)};
  }

  test('goes out once, for the last text, and not at all for one that was shortened', async () => {
    const {searched, type} = await openSearch();
    type('CLM26122601');
    type('CLM261226');
    await act(() => jest.advanceTimersByTimeAsync(400));
    expect(searched()).toEqual([]);
    type('CLM2612260116');
    type('CLM2612260117 ');
    await screen.findByText('CLM2612260117');
    expect(searched()).toEqual(['CLM2612260117']);
    type('OI43091346921');
    expect(screen.queryByText('CLM2612260117')).not.toBeOnTheScreen();
    type('CLM261');
    expect(screen.queryByText('CLM2612260117')).not.toBeOnTheScreen();
  });

  test('what was found follows the claim that is filed for it', async () => {
    const {type} = await openSearch();
    type('OI43100501 ');
    await screen.findByText('DELIVERED');
    const line = {order_id: 'OD4310050', order_item_id: 'OI43100501', return_id: 'RT5219'};
    await act(async () => void (await createClaim({...line, attachments: []})));
    await screen.findByText('IN PROCESSING');
  });

  test('"RETRY" sends the same search again', async () => {
    const {marketplace, searched, type} = await openSearch();
    marketplace.next({path: 'getOrderSearch', status: 500});
    type('CLM2612260117');
    fireEvent.press(await screen.findByText('RETRY', {}, mayTakeLong));
    await screen.findByText('CLM2612260117');
    expect(searched()).toEqual(['CLM2612260117', 'CLM2612260117']);
  });

  test.each([
    ['may claim', undefined, 'TVGDraft'],
    ['is in doubt', 'WARNING_1', 'TVGDraft'],
    ['may not claim', 'TVG_DISABLE', 'TVGSearchIssue'],
  ])('an eligible return of a seller who %s', async (_who, risk, goal) => {
    const {type} = await openSearch(risk);
    type('OI43100501 ');
    fireEvent.press(await screen.findByText('SKU: ', {exact: false}));
    await act(() => jest.advanceTimersByTimeAsync(300));
    await waitFor(() => expect(screenInFront()).toBe(goal), mayTakeLong);
  });
});

test('a seller who is barred meanwhile reads it on the way back, and begins no claim', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('TVG');
  await press('All Claims');
  await screen.findByText(/^Showing/, {}, mayTakeLong);
  marketplace.next(judged('TVG_DISABLE'));
  act(() => navigationRef.goBack());
  await screen.findByText('TVG disabled for 30 days');
  await press('Create');
  expect(screenInFront()).toBe('TVGHome');
});

test.each([
  [' oi43100501 ', 'OI43100501'],
  ['  oi431005  ', undefined],
  ['in12345678', undefined],
  ['X'.repeat(23), undefined],
])('"%s" is searched for as %s', (text, id) => expect(readOrderId(text)).toBe(id));

test.each([
  ['WARNING_1', '2024-03-05', 'TVG can be disabled from 4 Apr 2024', 'on 5 Mar 2024 due'],
  ['WARNING_2', '2024-03-05', 'TVG can be disabled from 4 May 2024', 'on 5 Mar 2024 due'],
  ['WARNING_1', null, 'TVG can be disabled from', 'initiated due'],
  ['TVG_DISABLE', 'soon', 'TVG disabled for 30 days', '30 days due'],
  ['TVG_COOLOFF', '2024-03-05', 'You can start claiming TVG again!', 'on 5 Mar 2024 Please'],
])('%s of %s: "%s"', (risk_profile, date, title, part) => {
  const notice = noticeOf({risk_profile, date} as RiskProfile);
  expect(notice?.title).toBe(title);
  expect(notice?.text).toContain(part);
});
