import {spawn} from 'node:child_process';
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {createServer, type AddressInfo} from 'node:net';
import {setTimeout as wait} from 'node:timers/promises';

const noteFile = '.expo/bundler.json';

interface Note {
  port: number;
  pid: number;
}

export interface Bundler {
  /** Where the bundler listens; starts one when none is alive. */
  port(): Promise<number>;
}

/**
 * All copies of `npm start` in one checkout share one bundler. It ends with the copy that started
 * it, and the next request to another copy starts a new one.
 */
export function findOrStartBundler(): Bundler {
  let finding: Promise<number> | undefined;
  return {
    port() {
      finding ??= find().finally(() => (finding = undefined));
      return finding;
    },
  };
}

async function find() {
  const running = readNote();
  if (running && (await answers(running))) return running.port;
  const started = await startBundler();
  if (await answers(started)) return started.port;
  throw new Error('The bundler did not start.');
}

function readNote(): Note | undefined {
  try {
    return JSON.parse(readFileSync(noteFile, 'utf8'));
  } catch {
    return undefined;
  }
}

/** True once the bundler answers; false when its process has ended. */
async function answers({port, pid}: Note) {
  while (isAlive(pid)) {
    const reply = await fetch(`http://localhost:${port}/status`).catch(() => undefined);
    if (reply?.ok) return true;
    await wait(200);
  }
  return false;
}

function isAlive(pid: number) {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

async function startBundler(): Promise<Note> {
  const port = await freePort();
  const bundler = spawn('node_modules/.bin/expo', ['start', '--offline', '--port', `${port}`], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {...process.env, EXPO_NO_TELEMETRY: '1'},
  });
  process.once('exit', () => bundler.kill());
  const note = {port, pid: bundler.pid ?? 0};
  mkdirSync('.expo', {recursive: true});
  writeFileSync(noteFile, JSON.stringify(note));
  return note;
}

function freePort() {
  return new Promise<number>(resolve => {
    const probe = createServer().listen(0, () => {
      const {port} = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });
}
