import {appLink} from '@/runtime/links';

/** Offers of the web dashboard have their place in the app; other links stay as they are. */
export function getPromotionDeeplinkPath(link: string | null | undefined): string {
  const [page, query] = (link ?? '').split('?');
  if (!page.includes('#dashboard/promo/ov/listV2')) return link ?? '';
  const offerId = new URLSearchParams(query).get('offerId');
  return offerId
    ? appLink('promotions/detail', {offerId: offerId.replaceAll('-', ':')})
    : appLink('promotions');
}
