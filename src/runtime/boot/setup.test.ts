import axios, {type InternalAxiosRequestConfig} from 'axios';
import {defineBackgroundWork, isBackgroundFetchAllowed} from '@/platform/background';
import {deviceFacts} from '@/platform/device';
import {remoteConfig} from '@/platform/firebase';
import {moEngageCalls} from '@/platform/moengage.web';
import {registerPage} from '@/runtime/analytics';
import {getConfig} from '@/runtime/remote';
import {getDeviceDetails} from '@/runtime/stores';
import {setup} from './setup';

jest.mock('@/platform/background', () => ({
  defineBackgroundWork: jest.fn(),
  isBackgroundFetchAllowed: jest.fn(async () => true),
  scheduleBackgroundWork: jest.fn(async () => {}),
}));
jest.mock('@/platform/device', () => ({
  deviceFacts: jest.fn(async () => ({deviceId: 'd1', model: 'Model 5'})),
}));

const [backgroundWork] = jest.mocked(defineBackgroundWork).mock.calls[0];

const batches: unknown[][] = [];
let answer = () => {};
axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  if (config.url !== '/ingestion/event') throw new Error('not of this test');
  batches.push(JSON.parse(config.data).events);
  await new Promise<void>(resolve => (answer = resolve));
  return {status: 200, statusText: '', headers: {}, config, data: {message: 'success'}};
};

const soon = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  batches.length = 0;
  jest.mocked(isBackgroundFetchAllowed).mockResolvedValue(true);
});
afterEach(async () => {
  answer();
  await soon();
});

test('a start without network uses what the phone holds, and everything still starts', async () => {
  await setup();
  moEngageCalls.length = 0;
  jest.mocked(deviceFacts).mockRejectedValueOnce(new Error('no answer'));
  jest.spyOn(remoteConfig, 'loadRemoteConfig').mockRejectedValueOnce(new Error('no network'));
  jest.spyOn(remoteConfig, 'getAllValues').mockReturnValue({kept: '7'});
  await setup();
  expect(getDeviceDetails()).toMatchObject({model: 'Model 5'});
  expect(getConfig('kept', 0)).toBe(7);
  expect(moEngageCalls.map(({name}) => name)).toContain('initialize');
});

test('the phone may sleep again only when stored events are delivered', async () => {
  registerPage('Orders', 'Home').init();
  await soon();
  let isDone = false;
  const work = backgroundWork().then(() => (isDone = true));
  await soon();
  expect([batches.length, isDone]).toEqual([1, false]);
  answer();
  await work;
});

test('where the phone allows no work in the background, stored events go out at the start', async () => {
  jest.mocked(isBackgroundFetchAllowed).mockResolvedValue(false);
  registerPage('Orders', 'Home').refresh();
  await setup();
  await soon();
  expect(batches).toMatchObject([[{action: 'HOME_REFRESH'}]]);
});
