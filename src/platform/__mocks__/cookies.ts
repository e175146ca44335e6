export const setCookies = jest.fn(async (_address: string, _cookies: string[]) => {});
export const clearCookies = jest.fn(async () => {});
