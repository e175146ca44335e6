import {clearCookies, setCookies} from '@/platform/cookies';
import {envConfig} from '@/runtime/config';
import {MakeRequest, type Optional, type RequestResult} from '@/runtime/net';
import {getSessionNumber} from '@/runtime/storage';

type WebSession = Optional<{
  /** As a server's reply sets them. */
  cookies: string[];
  web_dashboard_url: string;
  web_dashboard_domain: string;
}>;

let openPages = 0;
let lastChange: Promise<void> = Promise.resolve();

/** One change after the other, so that no cookie is written that should be gone already. */
function changeCookies(change: () => Promise<void>): Promise<void> {
  const changed = lastChange.then(change);
  lastChange = changed.catch(() => {});
  return changed;
}

/** Resolves when no web view is signed in any more. */
export const forgetDashboardSession = (): Promise<void> =>
  changeCookies(clearCookies).catch(() => {});

/**
 * No dashboard cookie outlives the pages that need it. A page may lie over another one, which is to
 * stay signed in: only the first and the last clean up.
 */
export function keepDashboardPage(): () => void {
  if (openPages++ === 0) void forgetDashboardSession();
  return () => {
    if (--openPages === 0) void forgetDashboardSession();
  };
}

/** Opens a session of the dashboard. When it resolves, web views are signed in with it. */
export async function openDashboardSession(
  section?: string,
  subsection?: string,
): Promise<RequestResult<WebSession>> {
  const seller = getSessionNumber();
  const result = await MakeRequest<WebSession>({
    method: 'post',
    changes: 'nothing if sent twice',
    path: '/user/webdashboard_session',
    params: {section, subsection},
    body: {cookies: ['']},
  });
  if (result.error) return result;
  const domain = envConfig.DASHBOARD_COOKIE_DOMAIN;
  const cookies = result.data.cookies?.map(cookie => `${cookie};domain=${domain}`) ?? [];
  try {
    if (cookies.length === 0) throw new Error('No cookies');
    await changeCookies(async () => {
      // Whoever left the page meanwhile, or the app, leaves no session behind.
      const isWanted = openPages > 0 && getSessionNumber() === seller;
      if (isWanted) await setCookies(`https://${domain}`, cookies);
    });
  } catch (cause) {
    return {error: {message: 'The page cannot be signed in', cause}};
  }
  return result;
}
