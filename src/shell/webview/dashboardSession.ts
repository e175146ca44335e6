import {clearCookies, setCookies} from '@/platform/cookies';
import {envConfig} from '@/runtime/config';
import {MakeRequest, type RequestResult} from '@/runtime/net';
import {urlParser} from '@/runtime/links';

export interface WebSession {
  /** As a server's reply sets them. */
  cookies?: string[] | null;
  web_dashboard_url?: string | null;
  web_dashboard_domain?: string | null;
}

let openPages = 0;
let cleaned: Promise<void> = Promise.resolve();

const clean = () => {
  cleaned = cleaned.then(clearCookies).catch(() => {});
};

/**
 * No dashboard cookie outlives the pages that need it. A page may lie over another one, which is to
 * stay signed in: only the first and the last clean up.
 */
export function keepDashboardPage(): () => void {
  if (openPages++ === 0) clean();
  return () => {
    if (--openPages === 0) clean();
  };
}

/** Opens a session of the dashboard. When it resolves, web views are signed in with it. */
export async function openDashboardSession(
  section?: string,
  subsection?: string,
): Promise<RequestResult<WebSession>> {
  const result = await MakeRequest<WebSession>({
    method: 'post',
    path: '/user/webdashboard_session',
    params: {section, subsection},
    body: {cookies: ['']},
  });
  const {hostname} = urlParser.parse(envConfig.DASHBOARD_ORIGIN);
  const cookies = result.data?.cookies?.map(cookie => `${cookie};domain=${hostname}`) ?? [];
  await cleaned;
  await setCookies(envConfig.DASHBOARD_ORIGIN, cookies);
  return result;
}
