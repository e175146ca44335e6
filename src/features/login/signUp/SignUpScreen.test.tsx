import {act, screen} from '@testing-library/react-native';
import {clearCookies} from '@/platform/cookies';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

test('the page for new sellers opens once the last seller is forgotten', async () => {
  await openMarketplace();
  const forgotten = moment();
  jest.mocked(clearCookies).mockReturnValue(forgotten.comes);
  await openRoute('Login', {screen: 'SignUp'});
  expect(screen.queryByText(/signUp\/accountCreation/)).not.toBeOnTheScreen();
  await act(async () => forgotten.come());
  expect(screen.getByText(/signUp\/accountCreation/)).toBeOnTheScreen();
});
