import {remoteConfig} from '@/platform/firebase';
import {getConfig, getConfigNameSpace, initRemoteConfig, loadConfig} from '.';
import {parseStringToMostAppropriateType} from './remoteConfigValue';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['true', true],
  ['-12', -12],
  ['3.50', 3.5],
  ['1e3', '1e3'],
  [' 7 ', ' 7 '],
  ['null', 'null'],
  ['"quoted"', 'quoted'],
  ['{"a": [1]}', {a: [1]}],
  ['{broken', '{broken'],
  ['', ''],
])('the remote text %j means %j', (text, value) => {
  expect(parseStringToMostAppropriateType(text)).toEqual(value);
});

test('remote values are found by namespace, and only where their type is the expected one', () => {
  jest.spyOn(remoteConfig, 'getAllValues').mockReturnValue({
    PLA_1: '{"createCampaignEnabled": false, "editCampaignEnabled": "no"}',
    'PLA_1.walletDetails.limit': '500',
  });
  initRemoteConfig();
  const ads = getConfigNameSpace('PLA_1');
  expect(ads.getValue('createCampaignEnabled', true)).toBe(false);
  expect(ads.getValue('editCampaignEnabled', true)).toBe(true);
  expect(getConfig('PLA_1.walletDetails.addMoneyEnabled', true)).toBe(true);
  expect(getConfig('PLA_1.walletDetails.limit', 0)).toBe(500);
});

test('the start waits half a second for remote values, and not at all once fetching failed', async () => {
  const fetch = jest.spyOn(remoteConfig, 'loadRemoteConfig');
  const goOn = jest.fn();

  fetch.mockReturnValue(new Promise(() => {}));
  void loadConfig().then(goOn);
  await jest.advanceTimersByTimeAsync(499);
  expect(goOn).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(goOn).toHaveBeenCalledTimes(1);

  fetch.mockRejectedValue(new Error('no network'));
  await loadConfig();
});
