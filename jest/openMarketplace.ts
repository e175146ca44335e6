import {connectMarketplace, type ConnectedMarketplace} from '@sandbox/inProcess';
import {postForm} from '@/runtime/net';
import {changesUnderWay} from '@/runtime/net/underWay';
import {handleLogin} from '@/runtime/session';
import {resetAllUserStores} from '@/runtime/storage';
import {
  collectDeviceDetails,
  setDeviceDetails,
  type SellerProfile,
  unsavedWork,
} from '@/runtime/stores';

interface Session {
  seller: SellerProfile;
  session_id: string;
  account_id: string;
}

/**
 * A fresh demo marketplace for the app under test, with the named demo seller logged in:
 *
 *     const marketplace = await openMarketplace('demo');
 *     marketplace.next({path: '/feedback', status: 500});
 */
export async function openMarketplace(accountName?: string): Promise<ConnectedMarketplace> {
  const marketplace = connectMarketplace();
  resetAllUserStores();
  unsavedWork.passTo();
  changesUnderWay.reset();
  setDeviceDetails(await collectDeviceDetails());
  if (accountName) await logIn(accountName);
  marketplace.calls.length = 0;
  return marketplace;
}

async function logIn(user_name: string) {
  const credentials = {user_name, password: 'Seller@1'};
  const login = await postForm<{token: string}>('/user/validate/credentials', credentials);
  if (!login.data) throw new Error(login.error.message);
  const check = {token: login.data.token, otp: '123456'};
  const session = await postForm<Session>('/user/validate/otp', check);
  if (!session.data) throw new Error(session.error.message);
  const {seller, session_id, account_id} = session.data;
  handleLogin({seller, sessionID: session_id, accountID: account_id});
}
