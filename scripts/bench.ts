import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import {findChromium, launchChromium, phone} from '../e2e/chromium';
import {readBuild, serveBuiltApp} from '../sandbox/builtApp';
import {type Benchmark, type Figure} from './bench/benchmark';
import {freshBuild, type BuildName} from './builds';

const folder = join(__dirname, 'bench');

/** `npm run bench`, or `npm run bench opening` for the benchmarks of that name. */
async function bench(filter = '') {
  const chromium = findChromium();
  if (!chromium) throw new Error('The figures need a Chromium on the PATH or in CHROMIUM.');
  const browser = await launchChromium(chromium);

  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && file.includes(filter));
  for (const file of files) {
    const {benchmark} = (await import(join(folder, file))) as {benchmark?: Benchmark};
    const figures = await benchmark?.({
      serve,
      openPage: async () => (await browser.newContext(phone)).newPage(),
    });
    figures?.forEach(print);
  }
  process.exit();
}

const serve = (build: BuildName) => serveBuiltApp(readBuild(freshBuild(build)));

const written = (value: number) => value.toLocaleString('en-IN', {maximumSignificantDigits: 3});

function print({what, value, unit, limit, note = ''}: Figure) {
  const verdict =
    limit === undefined ? '' : `${value > limit ? 'TOO MUCH, ' : ''}at most ${written(limit)}`;
  console.log(
    `${what.padEnd(60)}${written(value).padStart(8)} ${unit.padEnd(7)} ${verdict.padEnd(12)}${note}`,
  );
}

bench(process.argv[2]);
