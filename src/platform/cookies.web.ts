const NAMES = 'web-view-cookies';

/** Kept beside them: a page that is loaded anew still has the cookies, but no memory of its own. */
const added = () => new Set(localStorage.getItem(NAMES)?.split(';'));

const withoutDomain = (cookie: string) => cookie.replace(/;\s*domain=[^;]*/gi, '');

/** Only a dashboard on the app's own host gets them: a browser sets none for another. */
export async function setCookies(_address: string, cookies: string[]): Promise<void> {
  const names = added();
  for (const cookie of cookies) {
    document.cookie = withoutDomain(cookie);
    names.add(cookie.split('=')[0]);
  }
  localStorage.setItem(NAMES, [...names].join(';'));
}

/** Removes what was added here; the rest of the browser's cookies are not the app's. */
export async function clearCookies(): Promise<void> {
  added().forEach(name => (document.cookie = `${name}=; Path=/; Max-Age=0`));
  localStorage.removeItem(NAMES);
}
