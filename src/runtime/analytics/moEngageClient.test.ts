import {moEngageCalls} from '@/platform/moengage.web';
import {deviceDetailsStore} from '@/runtime/stores';
import {analyticsManager} from '.';

test('MoEngage is told once of the install, and once of each new version', async () => {
  const startOf = async (appVersionName: string) => {
    moEngageCalls.length = 0;
    deviceDetailsStore.setState({appVersionName});
    await analyticsManager.initialize();
    return moEngageCalls.flatMap(({name, args}) => (name === 'setAppStatus' ? args : []));
  };
  expect(await startOf('21.0')).toEqual(['install']);
  expect(await startOf('21.0')).toEqual([]);
  expect(await startOf('21.1')).toEqual(['update']);
  expect(await startOf('21.1')).toEqual([]);
});

test('a login names the seller before it is reported', () => {
  deviceDetailsStore.setState({hashedDeviceId: 'd1'});
  moEngageCalls.length = 0;
  analyticsManager.onLogin({sellerId: 'S1', accountID: 'A1', tier: 'gold', sellerAge: 30});
  expect(moEngageCalls).toEqual([
    {name: 'setUniqueUser', args: ['S1']},
    {
      name: 'track',
      args: ['Login', {seller_id: 'S1', 'Login Time': expect.any(Number), 'Device ID': 'd1'}, true],
    },
    {name: 'registerForPush', args: []},
  ]);
});
