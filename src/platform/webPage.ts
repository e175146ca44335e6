/** Other addresses lead to an app: this one's own links, calls, mails, payments. */
export const isWebPage = (address: string): boolean => /^https?:/i.test(address);
