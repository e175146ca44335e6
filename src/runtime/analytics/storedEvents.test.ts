import {setDeviceStorage} from '@/runtime/storage';
import {outbox} from '@/runtime/util';
import {storedEvents} from './storedEvents';

/** A server that remembers what it took, behind a network that can fail. */
function fakeServer(network: 'up' | 'down' = 'up') {
  const server = {
    network,
    taken: [] as number[],
    batches: [] as number[],
    /** So many deliveries are answered; the app ends in the next one. */
    answers: Infinity,
    async deliver(events: number[]): Promise<boolean> {
      if (server.network === 'down') throw new Error('Network Error');
      if (server.batches.length === server.answers) return new Promise(() => {});
      server.batches.push(events.length);
      server.taken.push(...events);
      return true;
    },
  };
  return server;
}

/** The app's memory is new at every start; what the device stores is not. */
const startApp = (key: string, {deliver}: ReturnType<typeof fakeServer>) =>
  outbox({store: storedEvents<number>(key), limit: 20, deliver});

const soon = () => jest.advanceTimersByTimeAsync(0);

const numbers = (count: number) => Array.from({length: count}, (_, index) => index);

test('events wait until there are more than twenty, then all go in one batch', async () => {
  const server = fakeServer();
  const app = startApp('BATCH', server);
  app.add(...numbers(20));
  expect(server.batches).toEqual([]);
  app.add(20);
  await app.flush();
  expect(server.taken).toEqual(numbers(21));
});

test('ten thousand events arrive once each, also when the app ends in a delivery', async () => {
  const server = fakeServer('down');
  const offline = startApp('LONG', server);
  offline.add(...numbers(30));
  offline.add(...numbers(10_000).slice(30));
  await offline.flush();
  expect(server.taken).toEqual([]);

  server.network = 'up';
  server.answers = 40;
  void startApp('LONG', server).flush();
  await soon();
  expect(server.batches).toHaveLength(40);

  server.answers = Infinity;
  await startApp('LONG', server).flush();
  expect(server.taken).toEqual(numbers(10_000));
  expect(Math.max(...server.batches)).toBe(50);
});

test('a failed batch stays in store and goes with the next event, beside what came meanwhile', async () => {
  const server = fakeServer('down');
  const app = startApp('FAILED', server);
  app.add(...numbers(21));
  await app.flush();
  server.network = 'up';
  app.add(21);
  await app.flush();
  expect(server.taken).toEqual(numbers(22));
});

test('events that come during a delivery are neither sent with it nor lost', async () => {
  const server = fakeServer();
  const app = startApp('MEANWHILE', server);
  app.add(...numbers(21));
  app.add(21, 22); // the batch of 21 is under way
  await soon();
  expect(server.batches).toEqual([21]);
  await app.flush();
  expect(server.taken).toEqual(numbers(23));
});

test('the one long list of an earlier version goes out in batches, too', async () => {
  setDeviceStorage({key: 'EARLIER', data: numbers(120)});
  const server = fakeServer();
  const app = startApp('EARLIER', server);
  app.add(120);
  await app.flush();
  expect(server.taken).toEqual(numbers(121));
  expect(server.batches).toEqual([50, 50, 20, 1]);
});
