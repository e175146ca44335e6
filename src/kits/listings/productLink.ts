import {envConfig} from '@/runtime/config';

/** Where buyers see a product, or one seller's listing of it; empty without a product. */
export function getOvLinkfromOSN(osn?: string | null, listingId?: string): string {
  if (!osn) return '';
  const query = new URLSearchParams({pid: osn, ...(listingId && {lid: listingId})});
  return `${envConfig.CONSUMER_HOST}/dl/product/p/itme?${query}`;
}
