import axios, {AxiosError, type AxiosResponse} from 'axios';
import {resetAllUserStores} from '@/runtime/storage';
import {MakeRequest} from '.';

type Answer =
  'yes' | 'OK' | 'no' | 'a no in a yes' | 'null' | 'a proxy page' | 500 | 504 | 'nothing';

/** Dispatches an order by a server that answers so, while the order can be asked for or not. */
function openOrder() {
  const order = {isDispatched: false, canBeRead: true, sent: 0};
  axios.defaults.adapter = async config => {
    order.sent++;
    const answer = config.data as Answer;
    const reply = (status: number, data: unknown) =>
      ({status, data, statusText: '', headers: {}, config}) as AxiosResponse;
    if (answer === 'yes') return reply(200, {done: true});
    if (answer === 'OK') return reply(200, answer);
    if (answer === 'a no in a yes') return reply(200, {done: false, moment: null});
    if (answer === 'null') return reply(200, {done: null});
    if (answer === 'a proxy page') return reply(200, 'Log in to this Wi-Fi');
    if (answer === 'nothing') throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    const refusal = reply(typeof answer === 'number' ? answer : 400, {
      message: 'Already dispatched',
    });
    throw new AxiosError('HTTP 400', undefined, config, undefined, refusal);
  };
  const dispatch = (answer: Answer) =>
    MakeRequest<{done: boolean}>({
      method: 'post',
      changes: 'orders',
      path: 'dispatch',
      headers: {'Content-Type': 'text/plain'},
      body: answer,
      refusal: ({done}) => !done && 'Not today',
      async isDone() {
        if (!order.canBeRead) throw new Error('No network');
        return order.isDispatched && {done: true};
      },
    });
  return {order, dispatch};
}

beforeEach(() => resetAllUserStores());

const done = {data: {done: true}};
const no = (message: string | RegExp) => ({error: {message: expect.stringMatching(message)}});

test.each<[Answer, string, object]>([
  ['yes', 'not dispatched', done],
  ['no', 'not dispatched', no('Already dispatched')],
  ['no', 'dispatched', no('Already dispatched')],
  ['no', 'unknown', no('Already dispatched')],
  ['a no in a yes', 'not dispatched', no('Not today')],
  ['a no in a yes', 'dispatched', no('Not today')],
  ['null', 'dispatched', done],
  ['null', 'not dispatched', no(/^No clear answer came/)],
  ['a proxy page', 'dispatched', done],
  [504, 'unknown', no(/^No clear answer came/)],
  [500, 'not dispatched', no('Already dispatched')],
  [500, 'dispatched', done],
  [500, 'unknown', no(/^No clear answer came/)],
  ['nothing', 'not dispatched', no(/^No connection/)],
  ['nothing', 'dispatched', done],
  ['nothing', 'unknown', no(/^No clear answer came/)],
])('a change answered by %s, its record %s, is told truly', async (answer, record, outcome) => {
  const {order, dispatch} = openOrder();
  order.isDispatched = record === 'dispatched';
  order.canBeRead = record !== 'unknown';
  expect(await dispatch(answer)).toMatchObject(outcome);
  expect(order.sent).toBe(1);
});

test.each<[Answer, object]>([
  ['OK', {data: 'OK'}],
  ['a proxy page', no(/^No connection/)],
  ['nothing', no(/^No connection/)],
])('of what nobody sees, answered by %s, the answer alone tells', async (answer, outcome) => {
  openOrder();
  const feedback = {method: 'post', changes: 'nobody sees', path: 'feedback'} as const;
  const headers = {'Content-Type': 'text/plain'};
  expect(await MakeRequest({...feedback, headers, body: answer})).toMatchObject(outcome);
});

test.each<Answer>(['nothing', 500])(
  'what may have been done, as %s tells, goes out again only once its record says that it was not',
  async answer => {
    const {order, dispatch} = openOrder();
    order.canBeRead = false;
    await dispatch(answer);
    expect(await dispatch(answer)).toMatchObject(no(/^No clear answer came/));
    expect(order.sent).toBe(1);
    order.canBeRead = true;
    await dispatch(answer);
    expect(order.sent).toBe(2);
    order.isDispatched = true;
    expect(await dispatch(answer)).toEqual(done);
    expect(order.sent).toBe(2);
  },
);

test('what ends after a logout is neither told nor kept', async () => {
  const {order, dispatch} = openOrder();
  const told = jest.fn();
  void dispatch('nothing').then(told);
  resetAllUserStores();
  await jest.advanceTimersByTimeAsync(100);
  expect(told).not.toHaveBeenCalled();
  // To the next seller it is a change like any other.
  order.canBeRead = false;
  expect(await dispatch('yes')).toMatchObject(done);
});
