// The page itself shows the splash, so that it is there before any script has loaded.
const splash = () => document.getElementById('splash');

export const keepSplash = (): void => {};

export function hideSplash(_options: {fade: boolean}): void {
  splash()?.remove();
}
