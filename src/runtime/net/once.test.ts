import {type AxiosStatic} from 'axios';
import type * as Storage from '@/runtime/storage';
import type * as Stores from '@/runtime/stores';
import type * as Net from '.';

/** The phone's own memory. */
const mockKept = new Map<string, string>();
jest.mock('@/platform/secureStore', () => ({
  openSecureStore: (id: string) => ({
    get: (key: string) => mockKept.get(id + key),
    set: (key: string, value: string) => void mockKept.set(id + key, value),
    clear: () => mockKept.clear(),
  }),
}));

/** The bank's side: what it has booked, and what it answers next. */
const bank = {
  booked: [] as string[],
  received: 0,
  answer: 'yes' as 'yes' | 'no' | 'nothing' | 'later' | '',
};
const seller = {asked: [] as string[], wantsAnother: false};

/** A start of the app: of the last one only what the phone keeps is there. */
function startApp() {
  jest.resetModules();
  const {default: axios} = jest.requireActual<{default: AxiosStatic}>('axios');
  const net = jest.requireActual<typeof Net>('.');
  axios.defaults.adapter = async config => {
    bank.received++;
    const {answer} = bank;
    if (answer === 'later') await new Promise(() => {});
    if (answer === 'nothing') throw new axios.AxiosError('Network Error', 'ERR_NETWORK', config);
    const reply = {status: 200, statusText: '', headers: {}, config, data: answer && {done: true}};
    if (answer !== 'no') return reply;
    const refusal = {...reply, status: 400, data: {message: 'Too much'}};
    throw new axios.AxiosError('HTTP 400', undefined, config, undefined, refusal);
  };
  net.onRepeat(async question => {
    seller.asked.push(question);
    return seller.wantsAnother;
  });
  return (isRetry = false) =>
    net.MakeRequest({
      method: 'post',
      changes: 'ads',
      path: 'transfer',
      once: {
        name: 'transfer',
        look: async () => [...bank.booked],
        isDone: async (before: string[]) => bank.booked.some(id => !before.includes(id)),
        question: hasArrived => (hasArrived ? 'It has come. Another?' : 'Another?'),
        isRetry,
      },
    });
}

const logOut = () => jest.requireActual<typeof Storage>('@/runtime/storage').resetAllUserStores();
const logIn = (seller_id: string) =>
  jest.requireActual<typeof Stores>('@/runtime/stores').setSellerLoginData({seller_id});

beforeEach(() => {
  mockKept.clear();
  Object.assign(bank, {booked: ['earlier'], received: 0, answer: 'nothing'});
  Object.assign(seller, {asked: [], wantsAnother: false});
});

const unknown = {error: {message: expect.stringMatching(/^No clear answer/), isLost: true}};

test('money that got no answer is looked for first, also after a new start of the app', async () => {
  expect(await startApp()()).toMatchObject(unknown);
  expect(await startApp()()).toMatchObject(unknown);
  expect(seller.asked).toEqual(['Another?']);
  bank.booked.push('late');
  expect(await startApp()(true)).toEqual({data: {success: true}});
  expect([bank.received, seller.asked.length]).toEqual([1, 1]);
});

test('an app that was closed before the answer came asks, too', async () => {
  bank.answer = 'later';
  void startApp()();
  await jest.advanceTimersByTimeAsync(100);
  expect(await startApp()()).toMatchObject(unknown);
  expect([bank.received, seller.asked.length]).toEqual([1, 1]);
});

test('what a logout overtakes is not sent in the name of the next seller', async () => {
  void startApp()();
  logOut();
  await jest.advanceTimersByTimeAsync(100);
  expect(bank.received).toBe(0);
});

test('money on its way is known after the next login, too, to its seller alone', async () => {
  const transfer = startApp();
  logIn('S1');
  await transfer();
  logOut();
  logIn('S2');
  await transfer();
  expect([bank.received, seller.asked.length]).toEqual([2, 0]);
  logOut();
  logIn('S1');
  expect(await transfer()).toMatchObject(unknown);
  expect([bank.received, seller.asked.length]).toEqual([2, 1]);
});

test('what was refused as the session ended is not on its way', async () => {
  const transfer = startApp();
  logIn('S1');
  bank.answer = 'no';
  void transfer();
  // The refusal itself ends it.
  while (bank.received === 0) await Promise.resolve();
  logOut();
  await jest.advanceTimersByTimeAsync(100);
  logIn('S1');
  bank.answer = 'yes';
  expect(await transfer()).toEqual({data: {done: true}});
  expect(seller.asked).toEqual([]);
});

test('a second press on another screen, before the first has been sent, is the same one', async () => {
  const transfer = startApp();
  bank.answer = 'yes';
  expect(await Promise.all([transfer(), transfer()])).toEqual([
    {data: {done: true}},
    {data: {done: true}},
  ]);
  expect(bank.received).toBe(1);
});

test('in a form that was opened anew the same amount may be a new wish', async () => {
  const transfer = startApp();
  await transfer();
  bank.booked.push('late');
  bank.answer = 'yes';
  seller.wantsAnother = true;
  expect(await transfer()).toEqual({data: {done: true}});
  expect(seller.asked).toEqual(['It has come. Another?']);
  await transfer();
  expect([bank.received, seller.asked.length]).toEqual([3, 1]);
});

test('a seller who wants another one is asked once, and a refusal of that is told', async () => {
  const transfer = startApp();
  await transfer();
  seller.wantsAnother = true;
  bank.answer = 'no';
  expect(await transfer()).toMatchObject({error: {message: 'Too much'}});
  bank.answer = 'yes';
  // The first may still be on its way.
  expect(await transfer()).toEqual({data: {done: true}});
  expect(seller.asked).toHaveLength(2);
  await transfer();
  expect([bank.received, seller.asked.length]).toEqual([4, 2]);
});

test('an empty reply says nothing about money', async () => {
  bank.answer = '';
  expect(await startApp()()).toMatchObject(unknown);
});
