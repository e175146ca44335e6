/*
 * Tests the path of an event from a registered page to what each client sends out. An axios
 * adapter records each batch and holds its request open until a test calls `answer`; Mixpanel and
 * MoEngage are watched through their recorded calls. The recordings are shared by the tests and
 * emptied before each one, while the manager lives on from test to test.
 */
import axios, {type InternalAxiosRequestConfig} from 'axios';
import {mixpanel} from '@/platform/mixpanel';
import {mixpanelCalls} from '@/platform/mixpanel.web';
import {moEngageCalls} from '@/platform/moengage.web';
import {flagStore, setUserHeaders} from '@/runtime/stores';
import {analyticsManager, registerPage} from '.';

interface Batch {
  events: Record<string, unknown>[];
}

/** The pipeline's end point; each batch waits for its answer. */
const batches: Batch[] = [];
/**
 * Replaced by the resolver of the latest request, so a call settles that request alone and does
 * nothing before there is one.
 */
let answer: (message: string) => void = () => {};
axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  batches.push(JSON.parse(config.data));
  const message = await new Promise<string>(resolve => (answer = resolve));
  return {status: 200, statusText: '', headers: {}, config, data: {message}};
};

const soon = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  // Setting `length` to 0 empties the arrays in place; the recorders go on pushing to the same
  // ones.
  batches.length = mixpanelCalls.length = moEngageCalls.length = 0;
  flagStore.setState({keys: {enableMixpanel: true}});
});

async function delivered(): Promise<Batch> {
  await soon();
  // The request must be under way before it is answered, hence the wait in between. Awaiting
  // `sent` before `answer` would never end.
  const sent = analyticsManager.sendEvents();
  await soon();
  answer('success');
  await sent;
  return batches[batches.length - 1];
}

test('the pipeline gets who did what on which page', async () => {
  setUserHeaders({X_SELLER_ID: 'S7'});
  const page = registerPage('Listings', 'L1', {from: 'home'});
  page.init();
  page.target('Search').click();
  page.target('Search', '', {label: 'shoes'}).plain();
  page.target('Search', 'bags', {label: 'shoes'}).submit();
  const {events} = await delivered();
  // The label "shoes" comes from the parameters because the one given to `target` is empty; "bags"
  // is not, and wins over it.
  expect(events.map(({action, label}) => [action, label])).toEqual([
    ['L1_INIT', undefined],
    ['L1_SEARCH_CLICK', undefined],
    ['L1_SEARCH', 'shoes'],
    ['L1_SEARCH_SUBMIT', 'bags'],
  ]);
  expect(events[0]).toMatchObject({category: 'Listings', seller_id: 'S7', value: 0});
  expect(new Set(events.map(({event_id}) => event_id)).size).toBe(4);
});

test('sending settles only when the server has answered, and what it refused is sent again', async () => {
  registerPage('Orders', 'Home').init();
  await soon();
  let isSettled = false;
  const sent = analyticsManager.sendEvents().then(() => (isSettled = true));
  await soon();
  expect(isSettled).toBe(false);
  answer('Success'); // spelled otherwise, it is no success
  await sent;
  // The refused batch must come back whole. Once it is accepted, the next batch holds no events.
  expect((await delivered()).events).toEqual(batches[0].events);
  expect((await delivered()).events).toEqual([]);
});

test.each([
  ['Orders', 'Home', 'Visited seller orders - mobile', {Category: 'Orders', Page: 'Orders'}],
  ['Listings', 'L0', 'Visited listings - mobile', {Category: 'Listing', Page: 'Listings'}],
  ['Listings', 'L1', undefined, undefined],
])('Mixpanel calls the opening of %s %s "%s"', (screen, page, name, properties) => {
  registerPage(screen, page, {}, ['MIXPANEL']).init();
  // For an unknown page nothing is tracked, so `call` is undefined, and so is the name that is
  // compared.
  const [call] = mixpanelCalls;
  expect(call?.args[0]).toBe(name);
  if (properties) expect(call.args[1]).toMatchObject(properties);
});

test('Mixpanel gets campaigns under its own names, and nothing while its flag is off', () => {
  const click = () =>
    registerPage('Notifications', '', {}, ['MIXPANEL'])
      .target('notification_click', '', {utm_source: 'push', utm_medium: '', tab: 2})
      .click();
  click();
  // The empty `utm_medium` is falsy and keeps its own name, while `utm_source` moves to
  // `UTM_source`.
  expect(mixpanelCalls).toEqual([
    {
      name: 'track',
      args: [
        'click notification_click',
        expect.objectContaining({UTM_source: 'push', utm_medium: '', tab: 2}),
      ],
    },
  ]);
  // `objectContaining` ignores extra properties, so a leftover under the old name needs a check of
  // its own.
  expect(mixpanelCalls[0].args[1]).not.toHaveProperty('utm_source');

  flagStore.setState({keys: {enableMixpanel: false}});
  click();
  expect(mixpanelCalls).toHaveLength(1);
});

test('what one client cannot take still reaches the others, and never the screen', () => {
  const broken = jest.spyOn(mixpanel, 'track').mockImplementation(() => {
    throw new Error('vendor');
  });
  // `JSON.stringify` throws on an object that contains itself, so the event meets a parameter that
  // cannot be serialized as well as a client that throws.
  const loop: Record<string, unknown> = {step: 1};
  loop.self = loop;
  registerPage('Web', 'Load', loop, ['MIXPANEL', 'MOENGAGE']).target('page').success();
  expect(moEngageCalls).toEqual([
    {name: 'track', args: ['LOAD_PAGE_SUCCESS', expect.objectContaining({step: 1}), true]},
  ]);
  broken.mockRestore();
});
