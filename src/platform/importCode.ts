type ImportCode = (
  module: number,
  files: Record<string, string> | null,
  name?: string,
) => Promise<unknown>;

// eslint-disable-next-line @typescript-eslint/no-require-imports -- the bundler's own has no types
const importCode: ImportCode = require('expo/internal/async-require-module');

declare const __loadBundleAsync: (address: string) => Promise<void>;

/** The file of what several screens share, where the page names one. */
async function loadSharedCode() {
  const script = document.querySelector<HTMLScriptElement>('script[type="text/later"]');
  if (!script) return;
  await __loadBundleAsync(script.src);
  script.remove();
}

/**
 * Stands in browsers for every `import()`. The shared code has to come first: a module that misses
 * a part of itself once is never run again.
 */
const importInBrowser: ImportCode = (module, files, name) => {
  try {
    return importCode(module, null, name);
  } catch {
    return loadSharedCode().then(() => importCode(module, files, name));
  }
};

module.exports = Object.assign(importInBrowser, importCode);
