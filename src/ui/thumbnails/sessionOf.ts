import {mobileApiTarget} from '@/runtime/net';

/** The headers to ask for a picture with: only our own API learns of the session. */
export function sessionOf(url = ''): Record<string, string> | undefined {
  // Files on the phone have paths, too.
  if (!/^https?:/i.test(url)) return undefined;
  const {isOurs, headers} = mobileApiTarget(url);
  return isOurs ? headers : undefined;
}
