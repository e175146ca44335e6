import {openMarketplace} from '@test/openMarketplace';
import {MakeRequest} from '@/runtime/net';
import {refuseDoubles} from './routes';

const query = (text: string) =>
  MakeRequest<{data?: Record<string, unknown>; errors?: {message: string}[]}>({
    method: 'post',
    changes: 'nothing',
    path: '/napi?uriPath=graphql',
    body: {query: text},
  });

test('the app registers by itself and is known until it logs out', async () => {
  const marketplace = await openMarketplace();
  expect(await MakeRequest({path: '/user/password/rules'})).toHaveProperty('data.passwordRules');
  expect(marketplace.calls.map(({path}) => path)).toEqual([
    '/user/password/rules',
    '/register',
    '/user/password/rules',
  ]);

  await openMarketplace('smart');
  const profile = {path: 'user/profile'};
  expect(await MakeRequest(profile)).toMatchObject({data: {seller_id: 'S4'}});
  await MakeRequest({method: 'post', changes: 'nothing if sent twice', path: '/user/logout'});
  expect(await MakeRequest(profile)).toMatchObject({error: {scenario: 'INVALID_SESSION'}});
});

test('a planned answer meets as many calls as asked, told by path or by GraphQL field', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'user/preferences', status: 500, body: {message: 'Busy'}, times: 2});
  const preferences = {path: 'user/preferences'};
  expect(await MakeRequest(preferences)).toMatchObject({error: {message: 'Busy'}});
  expect(await MakeRequest(preferences)).toMatchObject({error: {message: 'Busy'}});
  expect(await MakeRequest(preferences)).toHaveProperty('data.preferences');

  marketplace.next({path: 'getFeedbackConfig', body: {errors: [{message: 'No'}]}});
  const tabs = await query('{getBottomNav: getBottomNavListFromConfig {name}}');
  expect(tabs.data?.data?.getBottomNav).toHaveLength(5);
  const config = await query('{getFeedbackConfig {questionOrderMap}}');
  expect(config.data?.errors).toEqual([{message: 'No'}]);
});

test('a lost answer leaves the change done, a lost call does not', async () => {
  const marketplace = await openMarketplace('demo');
  const path = 'user/preferences';
  const languageOf = async () => {
    const {data} = await MakeRequest<{preferences: {data_value: {value: string}}[]}>({path});
    return data?.preferences.at(-1)?.data_value.value;
  };
  const choose = (value: string) => {
    const preferences = [{preference_id: 'language', data_value: {value}}];
    return MakeRequest({method: 'post', path, changes: 'nobody sees', body: {preferences}});
  };
  marketplace.next({path, lose: 'call'});
  expect(await choose('hi')).toHaveProperty('error');
  expect(await languageOf()).toBe('en');
  marketplace.next({path, lose: 'answer'});
  expect(await choose('hi')).toHaveProperty('error');
  expect(await languageOf()).toBe('hi');

  marketplace.setLine('none');
  expect(await languageOf()).toBeUndefined();
  marketplace.setLine('good');
  expect(await languageOf()).toBe('hi');
});

test('what the app sends wrongly is refused', async () => {
  await openMarketplace('demo');
  const told = jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const wrong = await query('{getBottomNavListFromConfig {colour}}');
  expect(wrong.data?.errors?.[0].message).toContain('colour');
  expect(told).toHaveBeenCalledWith(expect.stringContaining('colour'));

  const events = {events: [{name: 'click'}]};
  expect(
    await MakeRequest({
      method: 'post',
      changes: 'nothing if sent twice',
      path: '/ingestion/event',
      body: events,
    }),
  ).toMatchObject({
    error: {message: 'Unknown event shape'},
  });

  const unsigned = {timestamp: 1};
  expect(
    await MakeRequest({
      method: 'post',
      changes: 'nothing if sent twice',
      path: 'register',
      body: unsigned,
    }),
  ).toMatchObject({
    error: {code: 'INVALID_CHECKSUM'},
  });
});

test.each([
  [
    'a call',
    {appRoutes: {'GET /offers/:id': () => 1}},
    {sellerRoutes: {'GET /offers/:name': () => 2}},
  ],
  ['a root field', {rootFields: {offers: () => 1}}, {rootFields: {offers: () => 2}}],
])('%s that two areas answer stops the start', (_what, one, other) => {
  expect(() => refuseDoubles([one, other])).toThrow(/offers.* is answered twice/);
});

test('the inbox gives 25 notices in pages, each below the last one seen; one of an order opens it', async () => {
  await openMarketplace('demo');
  const seen: string[] = [];
  const links = new Map<string, string>();
  for (const size of [10, 10, 5]) {
    const {data} = await MakeRequest<{notifications: Record<string, string>[]}>({
      path: '/notification',
      params: {batch_size: 10, below: seen.at(-1)},
    });
    expect(data?.notifications).toHaveLength(size);
    for (const {notification_id, notification_title, action_link} of data!.notifications) {
      seen.push(notification_id);
      links.set(notification_title, action_link);
    }
  }
  expect(new Set(seen).size).toBe(25);
  expect(links.get('Late order')).toMatch(/orders\/detail\?shipmentID=SH/);
});
