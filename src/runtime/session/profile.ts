import {MakeRequest} from '@/runtime/net';
import {getSessionNumber} from '@/runtime/storage';
import {setSellerLoginData, setUserHeaders, type SellerProfile} from '@/runtime/stores';

/** The headers that name the seller to the back-end. */
export const sellerHeaders = ({seller_id, profile}: SellerProfile) => ({
  X_SELLER_ID: seller_id,
  'X-MARKETPLACE-DOMAIN': profile?.marketplace_domain ?? undefined,
  'X-MARKETPLACE-CONTEXT': profile?.marketplace_context ?? undefined,
});

/** Asks for the seller's profile again. A failed answer leaves the stored one as it is. */
export async function updateProfile(): Promise<void> {
  const session = getSessionNumber();
  const {data: seller} = await MakeRequest<SellerProfile>({path: 'user/profile'});
  if (!seller?.seller_id || getSessionNumber() !== session) return;
  setSellerLoginData(seller);
  setUserHeaders(sellerHeaders(seller));
}
