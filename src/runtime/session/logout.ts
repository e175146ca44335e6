import {analyticsManager} from '@/runtime/analytics';
import {MakeRequest, onSessionEnd, type RequestError} from '@/runtime/net';
import {onLogoutSendNotifications} from '@/runtime/push';
import {getSessionNumber, resetAllUserStores} from '@/runtime/storage';
import {unsavedWork} from '@/runtime/stores';
import {forgetDashboardSession} from './dashboardSession';

let isSellerLeaving = false;
let wasSellersWish = true;

/** Whether the seller asked for the last logout, or the server ended the session by itself. */
export const wasLogoutAskedFor = (): boolean => wasSellersWish;

/**
 * Ends the session and forgets the seller. Resolves with what keeps the seller logged in, where the
 * server refuses; a session that the server ended itself needs no call.
 */
export async function handleLogout({skipLogoutCall = false} = {}): Promise<
  RequestError | undefined
> {
  if (!skipLogoutCall) {
    const session = getSessionNumber();
    onLogoutSendNotifications();
    isSellerLeaving = true;
    const {error} = await MakeRequest({
      method: 'post',
      changes: 'nothing if sent twice',
      path: '/user/logout',
    });
    isSellerLeaving = false;
    // An earlier press or the server itself may have ended it meanwhile.
    if (getSessionNumber() !== session) return undefined;
    if (error) return error;
  }
  wasSellersWish = !skipLogoutCall || isSellerLeaving;
  resetAllUserStores();
  if (wasSellersWish) unsavedWork.passTo();
  void forgetDashboardSession();
  analyticsManager.onLogout();
  return undefined;
}

onSessionEnd(() => handleLogout({skipLogoutCall: true}));
