import {crashReports} from '@/platform/firebase';
import {moEngage, type InAppClick, type PushClick} from '@/platform/moengage';
import {envConfig} from '@/runtime/config';
import {openURL} from '@/runtime/links';
import {safeStringify} from '@/runtime/util';
import {readNotification} from './readNotification';

const DASHBOARD = `${envConfig.APP_SCHEME}://${envConfig.APP_HOST}/dashboard`;

// Campaigns are written far from here: what came of one is told to the crash reports, step by step.

const described = (name: string, part: unknown) => ({
  [`${name}_exists`]: String(Boolean(part)),
  [`${name}_type`]: typeof part,
});

const keysOf = (part: object = {}) => Object.keys(part).join(',') || 'none';

function onPushClicked(click?: PushClick): void {
  const link = click?.payload?.gcm_webUrl;
  // Opened already: an iPhone tells the app itself of the tap, too.
  const ownLink = link ? undefined : readNotification(click?.payload).link;
  const deeplink = link || ownLink || DASHBOARD;
  crashReports.log('MoEngage push notification clicked');
  crashReports.setAttributes({
    moengage_event: 'pushClicked',
    timestamp: new Date().toISOString(),
    ...described('notification_payload', click),
    notification_payload_keys: keysOf(click),
    has_payload: String(Boolean(click?.payload)),
    has_gcm_webUrl: String(Boolean(link)),
    moengage_push_deeplink: deeplink,
    using_fallback_deeplink: String(!link && !ownLink),
  });
  if (!ownLink) openURL(deeplink);
  crashReports.log('MoEngage push notification deeplink opened successfully');
}

function onInAppClicked(info?: InAppClick): void {
  const {navigation} = info ?? {};
  const url = navigation?.url;
  crashReports.log('MoEngage inAppCampaignClicked event triggered');
  crashReports.setAttributes({
    moengage_event: 'inAppCampaignClicked',
    timestamp: new Date().toISOString(),
    ...described('inAppInfo', info),
    inAppInfo_keys: keysOf(info),
    ...described('inAppInfo_navigation', navigation),
    navigation_keys: keysOf(navigation),
    ...described('navigation_url', url),
  });
  if (!url) {
    const path = ['inAppInfo', info && 'navigation', navigation && 'url'].filter(Boolean).join('.');
    crashReports.recordError(new Error(`MoEngage inAppCampaignClicked: ${path} is undefined`));
    if (info) crashReports.setAttributes({inAppInfo_structure: safeStringify(info)});
    return;
  }
  crashReports.log(`MoEngage opening URL: ${url}`);
  crashReports.setAttributes({moengage_url: url, url_opening_success: 'attempting'});
  openURL(url);
  crashReports.setAttributes({url_opening_success: 'true'});
  crashReports.log('MoEngage URL opened successfully');
}

/** To be called while the code loads: the click that started the app comes before any screen. */
export function setMoEngageClickListeners(): void {
  moEngage.onPushClicked(onPushClicked);
  moEngage.onInAppClicked(onInAppClicked);
}
