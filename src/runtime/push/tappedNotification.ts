import {registerPage} from '@/runtime/analytics';
import {isAppLink, openURL, urlParser} from '@/runtime/links';
import {sendNotifications} from './notificationIds';
import {readNotification} from './readNotification';

const page = registerPage('Notifications', '', {}, ['MIXPANEL']);

function trackClick(link: string): void {
  const {utm_source, utm_medium, utm_campaign} = urlParser.parse(link).query;
  page.target('notification_click', '', {utm_source, utm_medium, utm_campaign}).click();
}

/** Reports a tap on a notification, and tells the app link that it asks for, if any. */
export function linkOfTapped(payload: unknown): string | undefined {
  const {id, link, isCampaign} = readNotification(payload);
  if (id) sendNotifications(id, 'clicked');
  if (!link) return;
  if (!isCampaign) trackClick(link);
  if (isAppLink(link)) return link;
  openURL(link);
}
