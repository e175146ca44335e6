import CookieManager from '@react-native-cookies/cookies';

/** Adds cookies, as a server's reply names them, to those that web views send to an address. */
export async function setCookies(address: string, cookies: string[]): Promise<void> {
  await Promise.all(cookies.map(cookie => CookieManager.setFromResponse(address, cookie)));
}

/** Removes every cookie of every web view. */
export async function clearCookies(): Promise<void> {
  await CookieManager.clearAll(true);
  // An iPhone keeps a second store, which it copies into each new web view and back.
  await CookieManager.clearAll(false);
}
