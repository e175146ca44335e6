import {act, renderHook} from '@testing-library/react-native';
import {AppState} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {dropAllPicked} from '@/platform/pickedFiles';
import {registerInstallation} from '@/runtime/net';
import {resetAllUserStores} from '@/runtime/storage';
import {getDCSConfig, getSellerData, getUserHeaders, unsavedWork} from '@/runtime/stores';
import {handleLogin, handleLogout, useSyncUserDataOnAppStateChange, useUserService} from '.';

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

test('a registration that began before the login leaves it its session', async () => {
  const marketplace = await openMarketplace('demo');
  act(resetAllUserStores);
  const answer = moment();
  const body = {token: 'T2', session_updated: true, session_id: 'old'};
  marketplace.next({path: '/register', after: answer.comes, body});
  const registration = registerInstallation();
  await wait(100);
  logIn('S5');
  answer.come();
  await registration;
  expect(getUserHeaders()).toMatchObject({X_TOKEN: 'T2', session_id: 'S5.1'});
});

test('what a seller is writing outlives a session that the server ends, with its photos, for them alone', async () => {
  await openMarketplace('demo');
  const {seller_id} = getSellerData()!;
  const writeAndLogIn = async (next: string, logout?: {skipLogoutCall: boolean}) => {
    unsavedWork.keep('reply', 'Half a reply');
    jest.mocked(dropAllPicked).mockClear();
    await act(() => handleLogout(logout));
    logIn(next);
    const hasPhotos = jest.mocked(dropAllPicked).mock.calls.length === 0;
    return {text: unsavedWork.of('reply'), hasPhotos};
  };
  const all = {text: 'Half a reply', hasPhotos: true};
  const nothing = {text: undefined, hasPhotos: false};
  expect(await writeAndLogIn(seller_id)).toEqual(nothing);
  expect(await writeAndLogIn(seller_id, {skipLogoutCall: true})).toEqual(all);
  expect(await writeAndLogIn('S5', {skipLogoutCall: true})).toEqual(nothing);
});
