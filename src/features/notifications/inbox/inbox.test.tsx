import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {resetAllUserStores} from '@/runtime/storage';

const isReadMark = ({path}: {path: string}) => path === '/notification/update/mark_all_read';

test('leaving the inbox marks as read what was there when it opened', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('Notifications');
  const list = await screen.findByText('25 Items');

  const newer = {notification_id: '9001', notification_title: 'Just now', created_at_display: ''};
  marketplace.next({path: '/notification', body: {notifications: [newer], count: 1}});
  fireEvent(list, 'refresh');
  await screen.findByText('Just now');

  screen.unmount();
  await waitFor(() => expect(marketplace.calls.filter(isReadMark)).toHaveLength(1));
  const {text} = marketplace.calls.find(isReadMark)!;
  expect(JSON.parse(text)).toEqual({belowNotification: '9000'});
});

test('an inbox that a logout closes marks nothing', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('Notifications');
  await screen.findByText('25 Items');
  act(resetAllUserStores);
  screen.unmount();
  await act(async () => {});
  expect(marketplace.calls.filter(isReadMark)).toHaveLength(0);
});

test('an inbox that could not be loaded marks nothing', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: '/notification', status: 500});
  await openRoute('Notifications');
  await screen.findByText('Retry');
  screen.unmount();
  expect(marketplace.calls.filter(isReadMark)).toHaveLength(0);
});
