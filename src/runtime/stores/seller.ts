import {createUserPersistedStore} from '@/runtime/storage';

/** The seller as the back-end tells it; it may carry more fields, which are kept. */
export interface SellerProfile {
  seller_id: string;
  /** In days. */
  seller_age?: number;
  zorbel_tier_v2?: {tier?: string};
  profile?: {
    display_name?: string;
    email_id?: string;
    marketplace_domain?: string;
    marketplace_context?: string;
  };
  metadata?: {instance_list?: {key: string; value: unknown}[]};
  capabilities?: {capability_id: string; capability_status: string}[];
  contacts?: {mobile_number: string; email_id: string}[];
  state_details?: {state?: string};
}

/** A seller is logged in while `sellerData` has a `seller_id`. */
export const sellerStore = createUserPersistedStore<{sellerData: SellerProfile | null}>({
  storageKey: 'USER_STORAGE',
  initialState: {sellerData: null},
});

export const getSellerData = (): SellerProfile | null => sellerStore.getState().sellerData;
export const setSellerLoginData = (sellerData: SellerProfile): void =>
  sellerStore.setState({sellerData});
