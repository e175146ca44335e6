import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {type StockInsight, zentiqTargets} from '@/kits/recommendations';

test('another stock goes to the chosen warehouse, once; what is no number is not taken', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: '/user/location/pickup', status: 500});
  const onSubmit = jest.fn();
  const data = {id: 'I1', enriched_attributes: {stock: null, recommended_stock: 40}};
  const params = {data: data as StockInsight, onSubmit, recoListPageTracker: zentiqTargets};
  await openRoute('Growth', {screen: 'UpdateStock', params, initial: false});
  // Warehouses that could not be asked for are not none.
  fireEvent.press((await screen.findAllByText('RETRY'))[0]);
  await screen.findByText('Your Current Stock: -- units');
  const update = screen.getByLabelText('Update');

  fireEvent.changeText(screen.getByDisplayValue('40'), '-5x');
  fireEvent.press(await screen.findByLabelText(/^Select Warehouse Location, \w/));
  fireEvent.press((await screen.findAllByRole('radio'))[1]);
  await waitFor(() => expect(screen.queryByRole('radio')).not.toBeOnTheScreen());
  act(() => {
    fireEvent.press(update);
    fireEvent.press(update);
  });
  expect(onSubmit.mock.calls).toEqual([['LOC2', 5]]);
});
