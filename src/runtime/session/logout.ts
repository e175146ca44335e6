import {analyticsManager} from '@/runtime/analytics';
import {MakeRequest, onSessionEnd} from '@/runtime/net';
import {onLogoutSendNotifications} from '@/runtime/push';
import {getSessionNumber, resetAllUserStores} from '@/runtime/storage';
import {unsavedWork} from '@/runtime/stores';
import {forgetDashboardSession} from './dashboardSession';

let isSellerLeaving = false;
let wasSellersWish = true;

/** Whether the seller asked for the last logout, or the server ended the session by itself. */
export const wasLogoutAskedFor = (): boolean => wasSellersWish;

/**
 * Ends the session and forgets the seller. Resolves false, with the seller still logged in, when the
 * server refuses; a session that the server ended itself needs no call.
 */
export async function handleLogout({skipLogoutCall = false} = {}): Promise<boolean> {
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
    if (getSessionNumber() !== session) return true;
    if (error) return false;
  }
  wasSellersWish = !skipLogoutCall || isSellerLeaving;
  resetAllUserStores();
  if (wasSellersWish) unsavedWork.passTo();
  void forgetDashboardSession();
  analyticsManager.onLogout();
  return true;
}

onSessionEnd(() => handleLogout({skipLogoutCall: true}));
