import {type RootRoute} from '@/routes';

interface Seller {
  isLoggedIn: boolean;
  isHyperlocalSeller: boolean;
}

/** Where a seller is sent when there is nowhere else to go. */
export function homeRoute({isLoggedIn, isHyperlocalSeller}: Seller): RootRoute {
  if (!isLoggedIn) return 'Login';
  return isHyperlocalSeller ? 'Orders' : 'Homepage';
}
