/*
 * Checks what crash reports and Firebase analytics are told of the seller, of sign-up events and
 * of screen changes, by reading the calls that a recorder collects.
 */
import {act, renderHook} from '@testing-library/react-native';
import {crashReportsCalls, firebaseAnalyticsCalls} from '@/platform/firebaseRecorder';
import {resetAllUserStores} from '@/runtime/storage';
import {deviceDetailsStore, setSellerLoginData} from '@/runtime/stores';
import {errorReportingTrackScreenChange, logEvent, useErrorReportingAttributes} from '.';

test('a crash report names the seller who is logged in, and nobody after the logout', () => {
  deviceDetailsStore.setState({hashedDeviceId: 'd1'});
  renderHook(useErrorReportingAttributes);
  act(() => setSellerLoginData({seller_id: 'S1'}));
  act(resetAllUserStores);
  const userIds = crashReportsCalls.flatMap(({name, args}) => (name === 'setUserId' ? args : []));
  // The id is "-" while nobody is logged in. `setErrorReportingAttributes` skips an empty id,
  // which would leave the last seller's in place.
  expect(userIds).toEqual(['-', 'S1', '-']);
  expect(crashReportsCalls).toContainEqual({
    name: 'setAttributes',
    args: [{deviceId: 'd1', sellerId: 'S1', userId: 'S1'}],
  });
});

test('an event of the sign-up page brings the parameters that stand under its name', async () => {
  const logged = () =>
    firebaseAnalyticsCalls.flatMap(({name, args}) => (name === 'logEvent' ? [args] : []));
  // Under the event's name `step` stands a record, which yields `number: 2`. The next event has no
  // property called `done`, so `client_id` goes alone.
  await logEvent({event: 'step', properties: {event: 'step', step: {number: 2}}});
  await logEvent({event: 'done', properties: {event: 'done'}});
  expect(logged()).toEqual([
    ['step', {client_id: expect.any(String), number: 2}],
    ['done', {client_id: expect.any(String)}],
  ]);
});

test('a screen is logged when it is another one', async () => {
  // The test before has logged events into this same array, and the comparison below is exact.
  firebaseAnalyticsCalls.length = 0;
  await errorReportingTrackScreenChange({previousRouteName: 'Orders', currentRouteName: 'Orders'});
  await errorReportingTrackScreenChange({previousRouteName: 'Orders', currentRouteName: 'More'});
  expect(firebaseAnalyticsCalls).toEqual([{name: 'logScreenView', args: ['More']}]);
});
