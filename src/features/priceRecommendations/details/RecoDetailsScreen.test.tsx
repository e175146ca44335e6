import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {type PriceReco} from '@/kits/recommendations';
import {updateDCSConfig} from '@/runtime/remote';
import {unsavedWork} from '@/runtime/stores';

const accept = () => fireEvent.press(screen.getByText('ACCEPT NEW PRICE'));
const cannotAccept = () =>
  expect(screen.getByRole('button', {name: 'ACCEPT NEW PRICE'})).toBeDisabled();

/** From the list to the details of its first price. */
async function openFirst(account: string) {
  const marketplace = await openMarketplace(account);
  await updateDCSConfig();
  await openRoute('PriceRecommendations', {screen: 'RecoList'});
  fireEvent.press((await screen.findAllByText('Edit'))[0]);
  await screen.findByText('ACCEPT NEW PRICE');
  const accepted = () =>
    marketplace.calls
      .filter(({text}) => text.includes('"insightUpdate"'))
      .map(({text}) => /"actionable_key_value":"(.*?)"/.exec(text)?.[1]);
  return {marketplace, accepted};
}

test('another price shows what it brings in, and is applied once', async () => {
  const {accepted} = await openFirst('demo');
  const field = screen.getByLabelText('New Listing Price');
  for (const [text, problem] of [
    ['410.5', 'Please do not enter decimal places'],
    ['0', 'Please enter a value for New Listing Price'],
    ['4l0', 'Please enter only digits for New Listing Price'],
  ]) {
    fireEvent.changeText(field, text);
    screen.getByText(problem);
    cannotAccept();
  }
  fireEvent.changeText(field, ' 410 ');
  await screen.findByText('₹316.52');
  act(() => {
    accept();
    accept();
  });
  await screen.findByText('New listing price applied');
  expect(accepted()).toEqual(['410']);
});

test('what should reach the bank is turned into the price that it needs; nothing older counts', async () => {
  const {marketplace, accepted} = await openFirst('payout');
  await screen.findByText('Recommended Settlement Range: ₹1,289.24 to ₹1,428.20');
  expect(screen.getByRole('button', {name: 'ACCEPT NEW PRICE'})).toBeEnabled();
  const field = screen.getByLabelText('Update Bank Settlement');

  fireEvent.changeText(field, '1500');
  await screen.findByText('₹1,943');
  cannotAccept();

  marketplace.next({path: 'getAverageSettlementPrice', status: 500});
  fireEvent.changeText(field, '1300');
  expect(screen.queryByText('₹1,943')).not.toBeOnTheScreen();
  await screen.findByText('NA');
  cannotAccept();
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('₹1,684');

  fireEvent.changeText(field, '1400');
  cannotAccept();
  accept();
  await screen.findByText('₹1,813');
  fireEvent.press(screen.getByText('Kinnabo'));
  await screen.findByText('₹1,723');
  accept();
  await screen.findByText('New listing price applied');
  expect(accepted()).toEqual(['1723']);
});

test('a recommended price that is left as it is, is accepted to the paisa', async () => {
  await openMarketplace('payout');
  const onAccept = jest.fn();
  const data = {id: 'I1', entity_id: 'L1', insight_attributes: {recommended_osp: 412.37}};
  const params = {data: data as PriceReco, onAccept, onIgnore: jest.fn()};
  await openRoute('Growth', {screen: 'PriceRecoDetails', params, initial: false});
  accept();
  await waitFor(() => expect(onAccept).toHaveBeenCalledWith(412.37));
});

test('a price without a range is typed as such; ignoring it takes a reason', async () => {
  await openMarketplace('payout');
  await updateDCSConfig();
  const onIgnore = jest.fn();
  const insight_attributes = {recommended_osp: 412.37, reco_osp_from: '0', reco_osp_to: '0'};
  const data = {id: 'I1', entity_id: 'L1', insight_attributes};
  const params = {data: data as PriceReco, onAccept: jest.fn(), onIgnore};
  await openRoute('Growth', {screen: 'PriceRecoDetails', params, initial: false});
  expect(screen.getByLabelText('New Listing Price').props.value).toBe('412');
  fireEvent.press(screen.getByText('IGNORE WITH REASON'));
  fireEvent.press(await screen.findByText('Planning to opt for promotions.'));
  fireEvent.press(screen.getByText('SUBMIT'));
  await waitFor(() => expect(onIgnore).toHaveBeenCalledWith('Planning to opt for promotions.'));
});

test('a reason that did not reach the server is still there', async () => {
  const {marketplace} = await openFirst('demo');
  const kept = () => unsavedWork.of('ignored recommendation/LSTLNB3ERT5FO14S1');
  const askWhy = async () => {
    fireEvent.press(screen.getByText('IGNORE WITH REASON'));
    return screen.findByPlaceholderText('Suggestions, issues etc');
  };
  fireEvent.changeText(await askWhy(), 'My stall is cheaper');
  marketplace.next({path: 'insightUpdate', status: 400});
  fireEvent.press(screen.getByText('SUBMIT'));
  await screen.findByText('Failed to ignore recommendation');
  expect(kept()).toContain('My stall is cheaper');

  fireEvent.press(screen.getAllByText('Edit')[0]);
  await screen.findByText('ACCEPT NEW PRICE');
  expect(await askWhy()).toHaveDisplayValue('My stall is cheaper');
  fireEvent.press(screen.getByText('SUBMIT'));
  await waitFor(() => expect(kept()).toBeUndefined());
});
