// Addresses come from the server and from pages: "javascript:" would run inside the app.
const OPENABLE = /^(https?|mailto|tel):/i;

export const openOutside = async (address: string): Promise<void> => {
  if (!OPENABLE.test(address)) throw new Error('This link cannot be opened in a browser');
  window.open(address, '_blank', 'noopener');
};

export const openInBrowser = openOutside;

// The address bar is all that brings links to a page, and the navigation container reads it.
export const launchLink = async (): Promise<string | null> => null;
export const onLink = (_listener: (link: string) => void) => (): void => {};

export const pageAnchor = (): string => window.location.hash;
