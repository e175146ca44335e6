import {createUserPersistedStore} from '@/runtime/storage';

/** What identifies installation, login and seller in every call; each is a header of its name. */
export interface UserHeaders {
  X_TOKEN?: string;
  session_id?: string;
  X_SELLER_ID?: string;
  'X-MARKETPLACE-DOMAIN'?: string;
  'X-MARKETPLACE-CONTEXT'?: string;
}

export const userHeadersStore = createUserPersistedStore<{headers: UserHeaders}>({
  storageKey: 'USER_HEADERS',
  initialState: {headers: {}},
});

export const getUserHeaders = (): UserHeaders => userHeadersStore.getState().headers;
export const setUserHeaders = (changed: UserHeaders): void =>
  userHeadersStore.setState(({headers}) => ({headers: {...headers, ...changed}}));
