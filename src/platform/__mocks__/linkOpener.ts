export const openOutside = jest.fn(async (_address: string) => {});
export const openInBrowser = jest.fn(async (_address: string) => {});
export const launchLink = jest.fn(async (): Promise<string | null> => null);
export const keepLinkFromReturning = jest.fn(async () => {});
export const onLink = jest.fn(() => () => {});
export const pageAnchor = () => '';
