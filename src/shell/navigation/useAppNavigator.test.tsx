import {act} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';
import {useAppNavigator} from './useAppNavigator';

test('every press leads to its screen, and returns to one that is open', async () => {
  await openMarketplace('demo');
  let goTo: ReturnType<typeof useAppNavigator>[1];
  const Home = () => {
    [, goTo] = useAppNavigator();
    return null;
  };
  renderFeature('Homepage', Home, undefined, ['Notifications']);

  const open = () => {
    const area = navigationRef.getRootState()?.routes.at(-1);
    return area?.state?.routes?.map(({name}) => name);
  };
  await act(async () => goTo.goToNotifications());
  await act(async () => goTo.goToNotifications({screen: 'Settings'}));
  expect(open()).toEqual(['NotificationsHome', 'Settings']);
  await act(async () => goTo.goToNotifications());
  expect(open()).toEqual(['NotificationsHome']);
});
