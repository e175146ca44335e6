import {useStore} from '@/runtime/storage';
import {sellerStore, type SellerProfile} from '@/runtime/stores';
import {handleLogin} from './login';
import {handleLogout} from './logout';
import {updateProfile} from './profile';

const actions = {login: handleLogin, logout: handleLogout, updateProfile};

/** What the profile says of a seller. */
export function sellerTraits(seller: SellerProfile | null) {
  const {marketplace_domain, marketplace_context} = seller?.profile ?? {};
  return {
    isLoggedIn: Boolean(seller?.seller_id),
    isHyperlocalSeller: marketplace_context === 'HYPERLOCAL' && marketplace_domain === 'ORVANTA',
    isSmartOrdersSeller: (seller?.metadata?.instance_list ?? []).some(
      ({key, value}) => key === 'OFS_LITE_SELLER' && Boolean(value),
    ),
    tierLabel: (seller?.zorbel_tier_v2?.tier ?? '').toUpperCase(),
  };
}

/** Who is logged in, and how that changes. `logout` tells what keeps them here. */
export function useUserService() {
  const userData = useStore(sellerStore, ({sellerData}) => sellerData);
  return [{userData, ...sellerTraits(userData)}, actions] as const;
}
