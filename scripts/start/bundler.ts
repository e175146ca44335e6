import {spawn} from 'node:child_process';
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {createServer, type AddressInfo} from 'node:net';
import {setTimeout as wait} from 'node:timers/promises';

const note = '.expo/bundler-port';

export interface Bundler {
  /** Where the bundler listens; starts one when none is alive. */
  port(): Promise<number>;
}

/**
 * All copies of `npm start` in one checkout share one bundler. It ends with the copy that started
 * it, and the next request of another copy starts a new one.
 */
export function findOrStartBundler(): Bundler {
  let starting: Promise<number> | undefined;
  return {
    async port() {
      const noted = notedPort();
      if (noted && (await isAlive(noted))) return noted;
      starting ??= startBundler().finally(() => (starting = undefined));
      return starting;
    },
  };
}

function notedPort() {
  try {
    return Number(readFileSync(note, 'utf8'));
  } catch {
    return undefined;
  }
}

const isAlive = (port: number) =>
  fetch(`http://localhost:${port}/status`).then(
    reply => reply.ok,
    () => false,
  );

async function startBundler() {
  const port = await freePort();
  mkdirSync('.expo', {recursive: true});
  writeFileSync(note, String(port));
  const bundler = spawn('node_modules/.bin/expo', ['start', '--offline', '--port', String(port)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {...process.env, EXPO_NO_TELEMETRY: '1'},
  });
  process.once('exit', () => bundler.kill());
  bundler.once('exit', code => code && console.error(`The bundler ended with code ${code}.`));
  while (!(await isAlive(port))) {
    if (bundler.exitCode !== null) throw new Error('The bundler did not start.');
    await wait(200);
  }
  return port;
}

function freePort() {
  return new Promise<number>(resolve => {
    const probe = createServer().listen(0, () => {
      const {port} = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });
}
