import {act, fireEvent, screen} from '@testing-library/react-native';
import {moEngageCalls} from '@/platform/moengage.web';
import {setSellerLoginData} from '@/runtime/stores';
import {NavbarLayoutWrapper} from '@/ui/page';
import {renderFeature} from '@test/renderFeature';
import {InAppNotification} from '.';

const showOrders = () =>
  renderFeature('Login', () => (
    <InAppNotification>
      <NavbarLayoutWrapper title="Orders" onBackPress={() => {}} />
    </InAppNotification>
  ));

function deliver(content: object) {
  const registration = moEngageCalls.findLast(({name}) => name === 'onSelfHandledCampaign');
  const [listener] = registration?.args as [(campaign: object) => void];
  act(() => listener({selfHandled: {campaignContent: JSON.stringify(content)}}));
}

test('a message takes the place of the navbar until it is read', () => {
  showOrders();
  deliver({priority: 0, message: 'Refused'});
  deliver({priority: 1, message: {en: 'No text'}});
  expect(screen.getByText('Orders')).toBeOnTheScreen();

  deliver({priority: '2', message: 'No pickups on Friday'});
  expect(screen.queryByText('Orders')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('Important Message!'));

  deliver({priority: 9, message: 'Pickups on Friday, after all'});
  fireEvent.press(screen.getByText('Pickups on Friday, after all'));
  expect(screen.getByText('Orders')).toBeOnTheScreen();
});

test('a message is for the seller who was logged in when it came', () => {
  setSellerLoginData({seller_id: 'S1'});
  showOrders();
  deliver({priority: 1, message: 'Your shop is paused'});
  expect(screen.queryByText('Orders')).not.toBeOnTheScreen();
  act(() => setSellerLoginData({seller_id: 'S2'}));
  expect(screen.getByText('Orders')).toBeOnTheScreen();
});
