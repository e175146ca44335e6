import {useStore} from 'zustand';
import {sellerStore} from '@/runtime/stores';

/** What the marketplace takes of a sale depends on it. Empty for sellers without one. */
export const useSellerTier = () =>
  useStore(sellerStore, ({sellerData}) => sellerData?.zorbel_tier_v2?.tier ?? '');
