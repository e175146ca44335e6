const added = new Set<string>();

const withoutDomain = (cookie: string) => cookie.replace(/;\s*domain=[^;]*/gi, '');

/** Only a dashboard on the app's own host gets them: a browser sets none for another. */
export async function setCookies(_address: string, cookies: string[]): Promise<void> {
  for (const cookie of cookies) {
    document.cookie = withoutDomain(cookie);
    added.add(cookie.split('=')[0]);
  }
}

/** Removes what was added here; the rest of the browser's cookies are not the app's. */
export async function clearCookies(): Promise<void> {
  added.forEach(name => (document.cookie = `${name}=; Path=/; Max-Age=0`));
  added.clear();
}
