import {crashReportsCalls} from '@/platform/firebaseRecorder';
import {openOutside} from '@/platform/linkOpener';
import {type MoEngagePort} from '@/platform/moengage';
import {moEngageCalls} from '@/platform/moengage.web';
import {deviceDetailsStore} from '@/runtime/stores';
import {readNotification, setAppCampaignSelfHandled, setMoEngageClickListeners} from '.';

jest.mock('@/platform/linkOpener');

type Listening = 'onPushClicked' | 'onInAppClicked' | 'onSelfHandledCampaign';

/** Lets MoEngage tell of something. */
function moEngageTells<Name extends Listening>(
  name: Name,
  payload: Parameters<Parameters<MoEngagePort[Name]>[0]>[0],
) {
  const [listener] = moEngageCalls.findLast(call => call.name === name)?.args ?? [];
  (listener as (told: typeof payload) => void)(payload);
}

const crashAttributes = () =>
  Object.assign(
    {},
    ...crashReportsCalls.map(({name, args}) => name === 'setAttributes' && args[0]),
  );

beforeEach(() => {
  jest.mocked(openOutside).mockReset().mockResolvedValue();
  crashReportsCalls.length = 0;
  setMoEngageClickListeners();
});

test('a tapped campaign opens its link', () => {
  moEngageTells('onPushClicked', {payload: {gcm_webUrl: 'https://sale.test/push'}});
  moEngageTells('onInAppClicked', {navigation: {url: 'https://sale.test/in-app'}});
  expect(jest.mocked(openOutside).mock.calls).toEqual([
    ['https://sale.test/push'],
    ['https://sale.test/in-app'],
  ]);
  expect(crashAttributes()).toMatchObject({using_fallback_deeplink: 'false'});
});

test('a push without a link leads to the dashboard', () => {
  moEngageTells('onPushClicked', {payload: {}});
  expect(crashAttributes()).toMatchObject({
    using_fallback_deeplink: 'true',
    moengage_push_deeplink: 'ovsellerapp://seller.orvanta.test/dashboard',
  });
});

test("an iPhone opens a campaign's own link by itself: no second one follows it", () => {
  deviceDetailsStore.setState({osType: 'ios'});
  const moe_deeplink = 'https://sale.test/own';
  moEngageTells('onPushClicked', {payload: {app_extra: {moe_deeplink}}});
  expect(openOutside).not.toHaveBeenCalled();
  expect(crashAttributes()).toMatchObject({
    using_fallback_deeplink: 'false',
    moengage_push_deeplink: moe_deeplink,
  });
});

test.each([
  [undefined, 'inAppInfo'],
  [{}, 'inAppInfo.navigation'],
  [{navigation: {}}, 'inAppInfo.navigation.url'],
])('the click %j of a broken campaign tells what it lacks', (click, part) => {
  moEngageTells('onInAppClicked', click);
  expect(crashReportsCalls).toContainEqual({
    name: 'recordError',
    args: [new Error(`MoEngage inAppCampaignClicked: ${part} is undefined`)],
  });
  expect(openOutside).not.toHaveBeenCalled();
});

test.each([
  [{}, 'Empty or undefined payload'],
  [{selfHandled: {}}, 'Failed to parse campaign content'],
  [{selfHandled: {campaignContent: '{"priority": 0, "message": "m"}'}}, 'Payload incorrect'],
  [{selfHandled: {campaignContent: '{"priority": 1, "message": ""}'}}, 'Payload incorrect'],
  [{selfHandled: {campaignContent: '{"priority": 1, "message": "Sale"}'}}, null],
])('the self-handled campaign %j gives the error %j', (campaign, error) => {
  const listener = jest.fn();
  setAppCampaignSelfHandled(listener);
  moEngageTells('onSelfHandledCampaign', campaign);
  expect(listener.mock.calls).toEqual([error ? [error] : [null, {priority: 1, message: 'Sale'}]]);
});

const custom_payload = {action_link: 'ovsellerapp://orders', group_action_link: 'ovsellerapp://x'};

test.each([
  ['android', {messageId: 'm1', message: JSON.stringify({custom_payload})}, 'ovsellerapp://orders'],
  ['android', {messageId: 'm1', message: '{"custom_payload": {"group_action_link": "g"}}'}, 'g'],
  ['android', {messageId: 'm1', message: 'Your order is here'}, undefined],
  ['ios', {crId: 'm1', payload: {custom_payload}}, 'ovsellerapp://orders'],
  ['ios', {crId: 'm1', app_extra: {moe_deeplink: 'c'}, payload: {custom_payload}}, 'c'],
  ['ios', {crId: 1, payload: {custom_payload}}, 'ovsellerapp://orders'],
] as const)('on %s the notification %j leads to %s', (osType, payload, link) => {
  deviceDetailsStore.setState({osType});
  const id = 'crId' in payload ? payload.crId : payload.messageId;
  expect(readNotification(payload)).toMatchObject({id, link});
});
