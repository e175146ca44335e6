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
  phones: {project: '.', platforms: ['android', 'ios'], sources: app},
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

/** The folder of a build, which is made anew if its sources have changed since. */
export function freshBuild(name: BuildName): string {
  const folder = join('dist', name);
  const lastChanges = builds[name].sources.map(lastChange);
  const isFresh = existsSync(folder) && statSync(folder).mtimeMs > Math.max(...lastChanges);
  return isFresh ? folder : build(name);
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
  const {status} = spawnSync(
    resolve('node_modules/.bin/expo'),
    [
      'export',
      ...['--output-dir', resolve(unfinished)],
      ...platforms.flatMap(platform => ['--platform', platform]),
    ],
    {cwd: project, stdio: 'inherit', env: {...process.env, ...environment(name)}},
  );
  try {
    if (status !== 0) throw new Error(`The build "${name}" failed.`);
    refuseSandbox(unfinished);
    rmSync(folder, {recursive: true, force: true});
    renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, {recursive: true, force: true});
  }
  // What changed in the meantime is not part of it.
  utimesSync(folder, start, start);
  return folder;
}

const environment = (name: BuildName) => ({
  APP_EDITION: 'demo',
  EXPO_NO_TELEMETRY: '1',
  // Leaves out what no screen uses, which halves what a browser has to load.
  ...(builds[name].platforms.includes('web') && {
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
