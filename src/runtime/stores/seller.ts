import {createUserPersistedStore} from '@/runtime/storage';

/** The seller as the back-end tells it; it may carry more fields, which are kept. */
export interface SellerProfile {
  seller_id: string;
  /** In days. */
  seller_age?: number | null;
  zorbel_tier_v2?: {tier?: string | null} | null;
  profile?: {
    display_name?: string | null;
    email_id?: string | null;
    marketplace_domain?: string | null;
    marketplace_context?: string | null;
  } | null;
  metadata?: {instance_list?: {key: string; value: unknown}[] | null} | null;
  capabilities?: {capability_id: string; capability_status: string}[] | null;
  contacts?: {mobile_number: string; email_id: string}[] | null;
  state_details?: {state?: string | null} | null;
}

/** A seller is logged in while `sellerData` has a `seller_id`. */
export const sellerStore = createUserPersistedStore<{sellerData: SellerProfile | null}>({
  storageKey: 'USER_STORAGE',
  initialState: {sellerData: null},
});

export const getSellerData = (): SellerProfile | null => sellerStore.getState().sellerData;
export const setSellerLoginData = (sellerData: SellerProfile): void =>
  sellerStore.setState({sellerData});
