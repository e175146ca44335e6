import {spawnSync} from 'node:child_process';
import {
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs';
import {extname, join} from 'node:path';
import {DEMO_PASSWORD} from '../sandbox/sellers';

const browserBuild = 'dist/web';
const phoneBuild = 'dist/phones';

/** What goes into the app. */
const sources = [
  'app.config.ts',
  'assets',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'public',
  'src',
];

/** The folder of the browser build, made anew if the app has changed since. */
export function freshBrowserBuild(): string {
  const page = join(browserBuild, 'index.html');
  const isFresh = existsSync(page) && statSync(page).mtimeMs > Math.max(...sources.map(lastChange));
  if (!isFresh) buildForBrowser();
  return browserBuild;
}

function lastChange(path: string): number {
  if (path.includes('.test.')) return 0;
  const status = statSync(path);
  if (!status.isDirectory()) return status.mtimeMs;
  return Math.max(0, ...readdirSync(path).map(name => lastChange(join(path, name))));
}

export function buildForBrowser(): void {
  const start = new Date();
  exportApp(['web'], browserBuild, {
    // Leaves out what no screen uses, which halves what a browser has to load.
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  });
  // What changed while it was built is not part of it.
  utimesSync(join(browserBuild, 'index.html'), start, start);
}

export const buildForPhones = (): void => exportApp(['android', 'ios'], phoneBuild);

function exportApp(platforms: string[], folder: string, environment: Record<string, string> = {}) {
  const unfinished = `${folder}-${process.pid}`;
  const options = platforms.flatMap(platform => ['--platform', platform]);
  const {status} = spawnSync('npx', ['expo', 'export', '--output-dir', unfinished, ...options], {
    stdio: 'inherit',
    env: {...process.env, ...environment, APP_EDITION: 'demo', EXPO_NO_TELEMETRY: '1'},
  });
  if (status !== 0) throw new Error(`The build for ${platforms.join(' and ')} failed.`);
  refuseSandbox(unfinished);
  rmSync(folder, {recursive: true, force: true});
  renameSync(unfinished, folder);
}

/** What the demo marketplace knows must not be found in the app. */
function refuseSandbox(folder: string) {
  for (const file of readdirSync(folder, {recursive: true}) as string[]) {
    if (!['.js', '.hbc'].includes(extname(file))) continue;
    if (readFileSync(join(folder, file)).includes(DEMO_PASSWORD)) {
      throw new Error(`${file} holds parts of the demo marketplace.`);
    }
  }
}
