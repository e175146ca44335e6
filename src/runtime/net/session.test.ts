import axios, {AxiosError, type AxiosResponse, type InternalAxiosRequestConfig} from 'axios';
import {pause} from '@/platform/pause';
import {resetAllUserStores} from '@/runtime/storage';
import {getUserHeaders, setUserHeaders} from '@/runtime/stores';
import {MakeRequest, onSessionEnd} from '.';

type Call = {path: string; token: string; session?: string};
type Answer = {status: number; body?: unknown} | 'no network';

/** A server of a few lines: knows one valid token, hands out a new one at each registration. */
function fakeServer(answers: Partial<Record<string, (call: Call) => Answer>> = {}) {
  const server = {valid: 't1', calls: [] as Call[], registrationsToFail: 0, newSession: ''};
  const answer = (call: Call): Answer => {
    if (call.path === 'register') {
      if (server.registrationsToFail > 0) {
        server.registrationsToFail -= 1;
        return {status: 500, body: {message: 'down'}};
      }
      server.valid = `t${server.calls.length}-new`;
      const session = {session_updated: Boolean(server.newSession), session_id: server.newSession};
      return {status: 200, body: {token: server.valid, ...session}};
    }
    const own = answers[call.path]?.(call);
    if (own) return own;
    if (call.token !== server.valid) return {status: 471, body: {scenario: 'INVALID_TOKEN'}};
    return {status: 200, body: {path: call.path}};
  };
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const {X_TOKEN, session_id} = config.headers as unknown as Record<string, string>;
    const call = {path: config.url ?? '', token: X_TOKEN, session: session_id};
    server.calls.push(call);
    await new Promise(setImmediate);
    const reply = answer(call);
    if (reply === 'no network') throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    const response = {
      status: reply.status,
      statusText: '',
      headers: {},
      config,
      data: reply.body,
    } as AxiosResponse;
    if (reply.status < 300) return response;
    throw new AxiosError(`status ${reply.status}`, 'ERR', config, undefined, response);
  };
  return server;
}

const pathsOf = (server: {calls: Call[]}) => server.calls.map(({path}) => path);
const count = (server: {calls: Call[]}, path: string) =>
  pathsOf(server).filter(called => called === path).length;

/** Waits until the server has been asked, but has not answered yet. */
async function asked(server: {calls: Call[]}, path: string, times = 1) {
  while (count(server, path) < times) await new Promise(setImmediate);
}

let sessionsEnded = 0;

beforeEach(() => {
  resetAllUserStores();
  setUserHeaders({X_TOKEN: 'old', session_id: 's1'});
  sessionsEnded = 0;
  onSessionEnd(async () => {
    sessionsEnded++;
    resetAllUserStores();
  });
});

test('five calls refused together cost one registration, and each is answered', async () => {
  const server = fakeServer();
  const results = await Promise.all(['a', 'b', 'c', 'd', 'e'].map(path => MakeRequest({path})));
  expect(results).toEqual(['a', 'b', 'c', 'd', 'e'].map(path => ({data: {path}})));
  expect(count(server, 'register')).toBe(1);
  expect(getUserHeaders()).toEqual({X_TOKEN: server.valid, session_id: 's1'});
});

test('a call that begins during a renewal waits and goes out once, with the new token', async () => {
  const server = fakeServer();
  const refused = MakeRequest({path: 'a'});
  await asked(server, 'register');
  await Promise.all([refused, MakeRequest({path: 'late'})]);
  expect(server.calls.filter(({path}) => path === 'late').map(({token}) => token)).toEqual([
    server.valid,
  ]);
});

test('a server that refuses every token ends the call, not in a loop', async () => {
  const refusal = {status: 471, body: {scenario: 'EXPIRED_SESSION'}};
  const server = fakeServer({a: () => refusal});
  expect(await MakeRequest({path: 'a'})).toMatchObject({error: refusal.body});
  expect(count(server, 'a')).toBe(5);
  expect(sessionsEnded).toBe(0);
});

test('four failed renewals in a row end the session, and nothing is sent again after that', async () => {
  const server = fakeServer();
  server.registrationsToFail = 4;
  expect(await MakeRequest({path: 'a'})).toMatchObject({error: {scenario: 'INVALID_TOKEN'}});
  expect([count(server, 'register'), count(server, 'a'), sessionsEnded]).toEqual([4, 4, 1]);
});

test('failed renewals with a good one between them end no session', async () => {
  const server = fakeServer();
  for (let day = 0; day < 2; day++) {
    server.registrationsToFail = 3;
    server.valid = 'another';
    expect(await MakeRequest({path: 'a'})).toEqual({data: {path: 'a'}});
  }
  expect([count(server, 'register'), sessionsEnded]).toEqual([8, 0]);
});

test('an ended session ends once, whatever the parallel and late replies say', async () => {
  const over = {status: 471, body: {scenario: 'INVALID_SESSION'}};
  fakeServer({a: () => over, b: () => over});
  const results = await Promise.all([MakeRequest({path: 'a'}), MakeRequest({path: 'b'})]);
  expect(results).toMatchObject([{error: over.body}, {error: over.body}]);
  expect(sessionsEnded).toBe(1);
});

test('a renewal may bring a new session, but none into the next login', async () => {
  const server = fakeServer();
  server.newSession = 's1-renewed';
  await MakeRequest({path: 'a'});
  expect(getUserHeaders().session_id).toBe('s1-renewed');

  server.valid = 'another';
  const call = MakeRequest({path: 'a'});
  await asked(server, 'register', 2);
  resetAllUserStores();
  setUserHeaders({session_id: 's2'});
  await call;
  expect(getUserHeaders()).toEqual({X_TOKEN: server.valid, session_id: 's2'});
});

test('a lost network is tried four times, a payment once', async () => {
  const server = fakeServer({a: () => 'no network', pay: () => 'no network'});
  expect(await MakeRequest({path: 'a'})).toMatchObject({error: {isLost: true}});
  expect(jest.mocked(pause).mock.calls).toEqual([[500], [1000], [2000]]);
  await MakeRequest({method: 'post', path: 'pay', changes: 'ads'});
  expect([count(server, 'a'), count(server, 'pay')]).toEqual([4, 1]);
});

test('what a seller asked for is not sent again once somebody else is logged in', async () => {
  const server = fakeServer({a: () => 'no network'});
  const call = MakeRequest({path: 'a'});
  await asked(server, 'a');
  resetAllUserStores();
  setUserHeaders({session_id: 's2'});
  expect(await call).toMatchObject({error: {isLost: true}});
  expect(server.calls.map(({session}) => session)).toEqual(['s1']);
});

test.each(['https://evil.test/a', '//evil.test/a'])('%s is no path of the back-end', async path => {
  const server = fakeServer();
  const {error} = await MakeRequest({path});
  expect(error).toMatchObject({cause: new Error(`Not a path: ${path}`)});
  expect(server.calls).toEqual([]);
});
