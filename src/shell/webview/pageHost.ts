import {envConfig} from '@/runtime/config';
import {urlParser} from '@/runtime/links';

const dashboard = urlParser.parse(envConfig.DASHBOARD_ORIGIN);

/** Whether an address lies on the dashboard or a part of it, and not just names it somewhere. */
export function isOnDashboard(address: string, domain = dashboard.hostname): boolean {
  const {protocol, hostname} = urlParser.parse(address);
  const isSafe = protocol === 'https:' || protocol === dashboard.protocol;
  return isSafe && (hostname === domain || hostname.endsWith(`.${domain}`));
}

/**
 * A script for the dashboard's pages alone. It asks by itself: another page may be there before the app
 * has refused it.
 */
export const onlyOnDashboard = (script: string, domain = dashboard.hostname) => `(function () {
  var host = '.' + location.hostname;
  var isSafe = ${JSON.stringify(['https:', dashboard.protocol])}.indexOf(location.protocol) >= 0;
  if (!isSafe || host.slice(-${domain.length + 1}) !== ${JSON.stringify(`.${domain}`)}) return;
  ${script}
})()`;
