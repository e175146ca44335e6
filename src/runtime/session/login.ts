import {analyticsManager} from '@/runtime/analytics';
import {beginSession} from '@/runtime/storage';
import {
  flagStore,
  setSellerLoginData,
  setUserHeaders,
  type SellerProfile,
  unsavedWork,
} from '@/runtime/stores';
import {forgetDashboardSession} from './dashboardSession';
import {sellerHeaders} from './profile';

export interface LoginPayload {
  seller: SellerProfile;
  sessionID: string;
  accountID: string;
  /** The seller's flags, as the login's reply lists them. */
  featureConfiguration?: readonly {feature_name: string; status: boolean}[] | null;
}

/**
 * Which navigation the seller has must be known before the first home is drawn. All flags come with the
 * sync that follows.
 */
function takeNavigationMode(flags: LoginPayload['featureConfiguration']): void {
  const flag = flags?.find(({feature_name}) => feature_name === 'enableBottomNavigation');
  if (!flag) return;
  flagStore.setState(({keys}) => ({keys: {...keys, enableBottomNavigation: flag.status}}));
}

export function handleLogin(login: LoginPayload): void {
  const {seller, sessionID, accountID, featureConfiguration} = login;
  beginSession();
  // The app may have ended before the last seller's logout was through.
  void forgetDashboardSession();
  takeNavigationMode(featureConfiguration);
  setUserHeaders({session_id: sessionID, ...sellerHeaders(seller)});
  unsavedWork.passTo(seller.seller_id);
  setSellerLoginData(seller);
  analyticsManager.onLogin({
    sellerId: seller.seller_id,
    accountID,
    tier: seller.zorbel_tier_v2?.tier ?? '',
    sellerAge: seller.seller_age ?? undefined,
  });
}
