import {envConfig} from '@/runtime/config';
import {urlParser} from '@/runtime/links';

const dashboard = urlParser.parse(envConfig.DASHBOARD_ORIGIN);

/** Whether an address lies on the dashboard or a part of it, and not just names it somewhere. */
export function isOnDashboard(address: string, domain = dashboard.hostname): boolean {
  const {protocol, hostname} = urlParser.parse(address);
  const isSafe = protocol === 'https:' || protocol === dashboard.protocol;
  return isSafe && (hostname === domain || hostname.endsWith(`.${domain}`));
}
