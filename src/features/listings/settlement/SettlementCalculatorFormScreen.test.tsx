import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {catalogue} from '@sandbox/shop/catalogue';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';
import {withoutSlips} from '@/shell/navigation';

test('a product that is not listed yet is calculated once its form is complete, and again', async () => {
  const marketplace = await openMarketplace('demo');
  const [{osn, mrp}] = catalogue.play;
  await openRoute('Listings', {screen: 'SettlementCalculatorForm', params: {osn}});
  const calculate = () => fireEvent.press(screen.getByText('CALCULATE'));
  const calculations = () =>
    marketplace.calls.filter(({path}) => path.endsWith('/commission_calculator'));

  await screen.findByText('HSN code');
  calculate();
  expect(screen.getAllByText('This field is mandatory')).toHaveLength(2);

  fireEvent.changeText(screen.getByLabelText('Your selling price'), String(mrp));
  fireEvent.press(screen.getByText('Find relevant HSN codes'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('HSNRecommendations'));
  const {onSelect} = withoutSlips(navigationRef.getCurrentRoute()?.params) as {
    onSelect: (code: string) => void;
  };
  act(() => {
    onSelect('95030030');
    navigationRef.goBack();
  });
  await screen.findByDisplayValue('95030030');
  calculate();
  await screen.findByText('Settlement value for Pre-Paid orders');
  expect(calculations()).toHaveLength(1);
  expect(calculations()[0].text).toContain('"data":[{"value":"95030030"}]');

  fireEvent.changeText(screen.getByLabelText('Your selling price'), '100');
  calculate();
  await screen.findByText('(+) ₹100');
  expect(calculations()).toHaveLength(2);
});
