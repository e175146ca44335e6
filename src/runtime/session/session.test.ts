import {act, renderHook} from '@testing-library/react-native';
import {AppState} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {resetAllUserStores} from '@/runtime/storage';
import {getDCSConfig, getSellerData} from '@/runtime/stores';
import {handleLogin, useSyncUserDataOnAppStateChange, useUserService} from '.';

jest.useFakeTimers();

const logIn = (seller_id: string) =>
  act(() => handleLogin({seller: {seller_id}, sessionID: `${seller_id}.1`, accountID: 'A1'}));
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test("the next seller's profile and flags come, however long the last one's take", async () => {
  AppState.currentState = 'active';
  const marketplace = await openMarketplace('demo');
  const {unmount} = renderHook(useSyncUserDataOnAppStateChange);
  const answer = moment();
  marketplace.next({path: '/user/profile', after: answer.comes});
  await wait(1_100);

  act(resetAllUserStores);
  logIn('S5');
  await wait(1_100);
  expect(getSellerData()?.profile?.display_name).toBe('Kaveri Home Needs');
  expect(getDCSConfig().enableBottomNavigation).toBe(false);

  answer.come();
  await wait(100);
  expect(getSellerData()?.profile?.display_name).toBe('Kaveri Home Needs');
  unmount();
});

test('a profile that comes after the logout logs nobody in', async () => {
  const marketplace = await openMarketplace('demo');
  const answer = moment();
  marketplace.next({path: '/user/profile', after: answer.comes});
  const {result} = renderHook(useUserService);
  const [, {updateProfile}] = result.current;
  const update = updateProfile();
  await wait(100);
  act(resetAllUserStores);
  answer.come();
  await act(() => update);
  expect(getSellerData()).toBeNull();
});
