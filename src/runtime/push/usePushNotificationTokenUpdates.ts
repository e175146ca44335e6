import {useEffect} from 'react';
import {onDeviceToken, registerForNotifications} from '@/platform/notifications';
import {MakeRequest} from '@/runtime/net';
import {createUserPersistedStore, getSessionNumber, useStore} from '@/runtime/storage';
import {getDeviceDetails, sellerStore} from '@/runtime/stores';

/** The token that the back-end has for this seller. */
const tokenStore = createUserPersistedStore({
  storageKey: 'NOTIFICATION_TOKEN',
  initialState: {token: ''},
});

function registerDeviceForNotifications(token: string) {
  const {osType, osVersion, androidApiLevel, manufacturer, model} = getDeviceDetails();
  const ofPlatform =
    osType === 'ios'
      ? {os_version_type: osType, apn_id: token}
      : {os_version_type: String(androidApiLevel), gcm_id: token};
  const body = {os_version: osVersion, manufacturer, model, ...ofPlatform};
  return MakeRequest({method: 'post', changes: 'nothing if sent twice', path: '/device', body});
}

/** For one login: the phone may report the same token again while it is being registered. */
function tokenRegistration() {
  const session = getSessionNumber();
  let underWay = '';
  return async (token: string): Promise<void> => {
    if (!token || token === underWay || token === tokenStore.getState().token) return;
    underWay = token;
    const {error} = await registerDeviceForNotifications(token);
    underWay = '';
    if (!error && getSessionNumber() === session) tokenStore.setState({token});
  };
}

/** Sees that the back-end can reach this phone while a seller is logged in. */
export function usePushNotificationTokenUpdates(): void {
  const isLoggedIn = useStore(sellerStore, ({sellerData}) => Boolean(sellerData?.seller_id));

  useEffect(() => {
    if (!isLoggedIn) return;
    const stop = onDeviceToken(tokenRegistration());
    registerForNotifications().catch(() => {}); // the next login or start asks again
    return stop;
  }, [isLoggedIn]);
}
