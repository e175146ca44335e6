import {accessSync, constants} from 'node:fs';
import {delimiter, join} from 'node:path';
import {chromium, type Browser} from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome'];

/** The browser named by `CHROMIUM`, else the first one on the PATH. */
export function findChromium(): string | undefined {
  const {PATH = '', CHROMIUM} = process.env as Record<string, string | undefined>;
  const candidates = PATH.split(delimiter).flatMap(folder => names.map(name => join(folder, name)));
  return CHROMIUM ?? candidates.find(isProgram);
}

function isProgram(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

export const launchChromium = (executablePath: string): Promise<Browser> =>
  // Chromium's own sandbox does not start for root, as in a container.
  chromium.launch({executablePath, chromiumSandbox: process.getuid?.() !== 0});

/** A seller's phone. */
export const phone = {viewport: {width: 390, height: 844}, hasTouch: true, locale: 'en-IN'};
