import {requireNativeModule} from 'expo';

const cookieStore = requireNativeModule<{
  set(address: string, cookie: string): Promise<void>;
  clear(): Promise<void>;
}>('Cookies');

/** Adds cookies, as a server's reply names them, to those that web views send to an address. */
export async function setCookies(address: string, cookies: string[]): Promise<void> {
  await Promise.all(cookies.map(cookie => cookieStore.set(address, cookie)));
}

/** Removes every cookie of every web view. */
export const clearCookies = (): Promise<void> => cookieStore.clear();
