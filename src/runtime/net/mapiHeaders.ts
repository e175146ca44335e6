import {getCodePushVersion, getDeviceDetails, getUserHeaders} from '@/runtime/stores';
import {getBaseURL} from './baseURL';
import {type APIClient} from './request';

type Headers = Record<string, string>;

/** Who calls: phone, app, installation, session and seller. Read anew for every call. */
export function getMapiHeaders(): Headers {
  const device = getDeviceDetails();
  const {appVersionName = '', appVersionCode = '', osVersion = ''} = device;
  const isIos = device.osType === 'ios';
  const headers: Record<string, string | undefined> = {
    'USER-AGENT': device.userAgent || undefined,
    X_DEVICE_ID: device.hashedDeviceId,
    X_APP_VERSION_NAME: isIos ? `v${appVersionName}b${appVersionCode}` : appVersionName,
    X_APP_VERSION_CODE: appVersionCode,
    X_APP_OS_TYPE: device.osType,
    X_APP_OS_VERSION: isIos ? osVersion : String(device.androidApiLevel ?? ''),
    X_TOKEN: '',
    X_APP_CODE_PUSH_VERSION: getCodePushVersion(),
    ...getUserHeaders(),
    X_APP_OS_VERSION_NAME: isIos ? undefined : String(parseInt(osVersion, 10) || ''),
  };
  const isSet = (entry: [string, string | undefined]): entry is [string, string] =>
    entry[1] !== undefined;
  return Object.fromEntries(Object.entries(headers).filter(isSet));
}

export const withMapiHeaders =
  (send: APIClient): APIClient =>
  async request =>
    send({...request, headers: {...request.headers, ...getMapiHeaders()}});

/** Below the API in any of its versions: a link keeps the one that it was made for. */
function isOfApi({href}: URL, base: URL): boolean {
  const {href: host} = new URL('..', base);
  return href.startsWith(host) && /^v\d+\//.test(href.slice(host.length));
}

/**
 * Where a file or page lies, and the headers to ask for it with. The session goes along only to our
 * own API: server records and pages name addresses of any host.
 */
export function mobileApiTarget(urlOrPath: string, extraHeaders: Headers = {}) {
  const base = new URL(`${getBaseURL()}/`);
  const isAddress = /^[a-z][a-z\d+.-]*:/i.test(urlOrPath);
  const target = isAddress ? new URL(urlOrPath) : new URL(urlOrPath.replace(/^\/+/, ''), base);
  const isOurs = isOfApi(target, base);
  return {url: target.href, headers: {...(isOurs && getMapiHeaders()), ...extraHeaders}, isOurs};
}
