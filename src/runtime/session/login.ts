import {analyticsManager} from '@/runtime/analytics';
import {beginSession} from '@/runtime/storage';
import {setSellerLoginData, setUserHeaders, type SellerProfile} from '@/runtime/stores';
import {sellerHeaders} from './profile';

export interface LoginPayload {
  seller: SellerProfile;
  sessionID: string;
  accountID: string;
}

export function handleLogin({seller, sessionID, accountID}: LoginPayload): void {
  beginSession();
  setUserHeaders({session_id: sessionID, ...sellerHeaders(seller)});
  setSellerLoginData(seller);
  analyticsManager.onLogin({
    sellerId: seller.seller_id,
    accountID,
    tier: seller.zorbel_tier_v2?.tier ?? '',
    sellerAge: seller.seller_age ?? undefined,
  });
}
