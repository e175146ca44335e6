import {clearCookies, setCookies} from '@/platform/cookies';
import {resetAllUserStores} from '@/runtime/storage';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {handleLogin, handleLogout, keepDashboardPage, openDashboardSession} from '.';

const settled = () => jest.advanceTimersByTimeAsync(20);
beforeEach(() => jest.clearAllMocks());

test('a page that closes over another one leaves it signed in', async () => {
  const closeFirst = keepDashboardPage();
  const closeSecond = keepDashboardPage();
  closeSecond();
  await settled();
  expect(clearCookies).toHaveBeenCalledTimes(1);
  closeFirst();
  await settled();
  expect(clearCookies).toHaveBeenCalledTimes(2);
});

test('cookies are set for all hosts of the dashboard, while the page is open that asked for them', async () => {
  const marketplace = await openMarketplace('demo');
  const close = keepDashboardPage();
  await openDashboardSession('PROFILE');
  const [[address, [cookie]]] = jest.mocked(setCookies).mock.calls;
  expect(address).toBe('https://localhost');
  expect(cookie).toMatch(/^sd_session=S1.*;domain=localhost$/);

  marketplace.next({path: '/user/webdashboard_session', body: {cookies: null}});
  expect((await openDashboardSession('PROFILE')).error).toBeDefined();

  jest.clearAllMocks();
  const answer = moment();
  marketplace.next({path: '/user/webdashboard_session', after: answer.comes});
  const session = openDashboardSession('PROFILE');
  await settled();
  close();
  answer.come();
  expect((await session).data).toBeDefined();
  expect(setCookies).not.toHaveBeenCalled();
});

test('cookies are not set for the next seller, whose page is open by then', async () => {
  const marketplace = await openMarketplace('demo');
  const answer = moment();
  marketplace.next({path: '/user/webdashboard_session', after: answer.comes});
  const session = openDashboardSession('PROFILE');
  await settled();
  resetAllUserStores();
  const close = keepDashboardPage();
  answer.come();
  await session;
  expect(setCookies).not.toHaveBeenCalled();
  close();
});

test("no seller's page gets the cookies of the one before", async () => {
  await openMarketplace('demo');
  jest.clearAllMocks();
  await handleLogout();
  await settled();
  expect(clearCookies).toHaveBeenCalledTimes(1);

  // The app may have ended before that was done.
  handleLogin({seller: {seller_id: 'S2'}, sessionID: 'S2.1', accountID: 'A2'});
  await settled();
  expect(clearCookies).toHaveBeenCalledTimes(2);
});
