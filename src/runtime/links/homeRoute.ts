import {type RootRoute} from '@/routes';

/** Who uses the app, as far as it decides where they begin. */
export interface Visitor {
  isLoggedIn: boolean;
  isHyperlocalSeller: boolean;
}

/** Where a seller is sent when there is nowhere else to go. */
export function homeRoute({isLoggedIn, isHyperlocalSeller}: Visitor): RootRoute {
  if (!isLoggedIn) return 'Login';
  return isHyperlocalSeller ? 'Orders' : 'Homepage';
}
