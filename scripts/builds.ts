import {spawnSync} from 'node:child_process';
import {
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import {extname, join, resolve} from 'node:path';
import {DEMO_PASSWORD} from '../sandbox/sellers';

const app = [
  'app.config.ts',
  'assets',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'public',
  'src',
];

/** What can be built, each into its folder of `dist/`: from which project, and what goes into it. */
const builds = {
  web: {project: '.', platforms: ['web'], sources: app},
  /** As `web`, in seconds: what no screen uses is left in. */
  journeys: {project: '.', platforms: ['web'], sources: app},
  phones: {project: '.', platforms: ['android', 'ios'], sources: app},
  /** As `phones`, in JavaScript that says where in our source it comes from. */
  phoneJourneys: {project: '.', platforms: ['android', 'ios'], sources: app},
  /** The app with the gallery of its kit. */
  gallery: {project: '.', platforms: ['web'], sources: app},
  /** An app of the same libraries that does next to nothing. */
  emptyApp: {
    project: 'scripts/bench/emptyApp',
    platforms: ['web'],
    sources: ['scripts/bench/emptyApp', 'package-lock.json'],
  },
};

export type BuildName = keyof typeof builds;

/** The builds that are held to the figures of `npm run bench`. */
const released: readonly BuildName[] = ['web', 'emptyApp'];

/** What a browser may load before the first screen stands, in kilobytes. */
const FIRST_SCRIPTS = 1_400;

/** The folder of a build, which is made anew if its sources have changed since. */
export const freshBuild = (name: BuildName): string =>
  isFresh(name) ? join('dist', name) : build(name);

/** The release build where there is one, else the one that is made quickly. */
export const buildForJourneys = () => freshBuild(isFresh('web') ? 'web' : 'journeys');

function isFresh(name: BuildName): boolean {
  const folder = join('dist', name);
  const lastChanges = builds[name].sources.map(lastChange);
  return existsSync(folder) && statSync(folder).mtimeMs > Math.max(...lastChanges);
}

function lastChange(path: string): number {
  if (path.includes('.test.') || path.endsWith('.expo')) return 0;
  const status = statSync(path);
  if (!status.isDirectory()) return status.mtimeMs;
  return Math.max(0, ...readdirSync(path).map(name => lastChange(join(path, name))));
}

export function build(name: BuildName): string {
  const {project, platforms} = builds[name];
  const folder = join('dist', name);
  const unfinished = `${folder}-${process.pid}`;
  const start = new Date();
  const {status, stdout} = spawnSync(
    resolve('node_modules/.bin/expo'),
    [
      'export',
      ...['--output-dir', resolve(unfinished)],
      ...platforms.flatMap(platform => ['--platform', platform]),
      ...(name === 'phoneJourneys' ? ['--no-bytecode', '--no-minify', '--source-maps'] : []),
    ],
    {
      cwd: project,
      // It names each of the hundreds of files.
      stdio: ['ignore', 'pipe', 'inherit'],
      env: {...process.env, ...environment(name)},
    },
  );
  try {
    if (status !== 0) throw new Error(`The build "${name}" failed.\n${stdout}`);
    refuseSandbox(unfinished);
    if (platforms.includes('web')) putSharedCodeOff(unfinished);
    if (name === 'web') refuseSlowStart(unfinished);
    rmSync(folder, {recursive: true, force: true});
    renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, {recursive: true, force: true});
  }
  // What changed in the meantime is not part of it.
  utimesSync(folder, start, start);
  console.log(`✓ build: ${name} (${Date.now() - start.getTime()} ms)`);
  return folder;
}

const environment = (name: BuildName) => ({
  APP_EDITION: 'demo',
  EXPO_NO_TELEMETRY: '1',
  // Leaves out what no screen uses, which halves what a browser has to load.
  ...(released.includes(name) && {
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  }),
  ...(name === 'gallery' && {APP_EDITION: 'dev', EXPO_PUBLIC_GALLERY: '1'}),
});

/** What the demo marketplace knows must not be found in the app. */
function refuseSandbox(folder: string) {
  for (const file of readdirSync(folder, {recursive: true}) as string[]) {
    if (!['.js', '.hbc'].includes(extname(file))) continue;
    if (readFileSync(join(folder, file)).includes(DEMO_PASSWORD)) {
      throw new Error(`${file} holds parts of the demo marketplace.`);
    }
  }
}

/**
 * What several screens share lies in one file, which grows with every feature. The page only names
 * it; `src/platform/importCode.ts` fetches it once a screen is opened that is not in the first file.
 */
function putSharedCodeOff(folder: string) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  writeFileSync(file, page.replace(/<script (?=src="[^"]*__common)/, '<script type="text/later" '));
}

/** The start stays as quick as it is, however many features there are. */
function refuseSlowStart(folder: string) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]*)"/g)].map(([, file]) => file);
  const size = scripts.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0) / 1_000;
  if (size > FIRST_SCRIPTS) {
    throw new Error(
      `The app starts with ${Math.round(size)} KB of scripts, at most ${FIRST_SCRIPTS} are allowed. ` +
        'What the login does without belongs behind an import().',
    );
  }
}
