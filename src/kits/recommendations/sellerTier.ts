import {useStore} from 'zustand';
import {getSellerData, sellerStore, type SellerProfile} from '@/runtime/stores';

const tierOf = (seller: SellerProfile | null) => seller?.zorbel_tier_v2?.tier ?? '';

/** What the marketplace takes of a sale depends on it. Empty for sellers without one. */
export const getSellerTier = () => tierOf(getSellerData());
export const useSellerTier = () => useStore(sellerStore, ({sellerData}) => tierOf(sellerData));
