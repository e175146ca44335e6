import axios, {type InternalAxiosRequestConfig} from 'axios';
import type * as FakePhone from '@/platform/__mocks__/notifications';
import {launchLink, onLink, openOutside} from '@/platform/linkOpener';
import {mixpanelCalls} from '@/platform/mixpanel.web';
import {envConfig} from '@/runtime/config';
import {openURL} from '@/runtime/links';
import {resetAllUserStores} from '@/runtime/storage';
import {deviceDetailsStore, flagStore} from '@/runtime/stores';
import {linking, onLogoutSendNotifications} from '.';
import {onLinkFromOutside} from './linking';

const {launchNotification, openNotification} = jest.requireMock<typeof FakePhone>(
  '@/platform/notifications',
);

const LINK = 'ovsellerapp://orders?utm_source=push&utm_medium=m';
const seller = {isLoggedIn: true, isHyperlocalSeller: false};

const onAndroid = (messageId: string, custom_payload: object) => ({
  messageId,
  message: JSON.stringify({custom_payload}),
});

/** The ids that the back-end is told were read. */
async function readIds(): Promise<string[]> {
  const ids: string[] = [];
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    if (config.url?.endsWith('mark_read')) ids.push(...JSON.parse(config.data).notification_ids);
    return {status: 200, statusText: '', headers: {}, config, data: {}};
  };
  onLogoutSendNotifications();
  await jest.advanceTimersByTimeAsync(0);
  return ids;
}

beforeEach(() => {
  resetAllUserStores();
  deviceDetailsStore.setState({osType: 'android'});
  flagStore.setState({keys: {enableMixpanel: true}});
  mixpanelCalls.length = 0;
  jest.mocked(launchLink).mockResolvedValue(null);
  jest
    .mocked(launchNotification)
    .mockReturnValue(onAndroid('N1', {action_link: LINK, group_action_link: 'ovsellerapp://more'}));
});

test('the notification that launched the app gives its link, and counts as read', async () => {
  expect(await linking(seller).getInitialURL?.()).toBe(LINK);
  expect(await readIds()).toEqual(['N1']);
  expect(mixpanelCalls).toMatchObject([
    {args: ['click notification_click', {UTM_source: 'push', UTM_medium: 'm'}]},
  ]);
});

test('a link that launched the app goes before any notification', async () => {
  jest.mocked(launchLink).mockResolvedValue('ovsellerapp://returns');
  expect(await linking(seller).getInitialURL?.()).toBe('ovsellerapp://returns');
  expect(await readIds()).toEqual([]);
});

test.each(['ovsellerapp:x', 'ovsellerapp:/orders'])(
  '%s, which the app does not know, is not given back to the phone',
  async link => {
    jest.mocked(openOutside).mockClear();
    jest.mocked(launchLink).mockResolvedValue(link);
    expect(await linking(seller).getInitialURL?.()).toBeUndefined();
    const stop = onLinkFromOutside(openURL);
    jest.mocked(onLink).mock.lastCall![0](link);
    stop();
    expect(openOutside).not.toHaveBeenCalled();
  },
);

test('a tapped notification leads to its link; without one it only counts as read', async () => {
  const listener = jest.fn();
  const stop = onLinkFromOutside(listener);
  openNotification(onAndroid('N2', {group_action_link: LINK}));
  openNotification(onAndroid('N3', {}));
  openNotification({messageId: 'N4', message: 'no JSON'});
  stop();
  openNotification(onAndroid('N5', {action_link: LINK}));
  expect(listener.mock.calls).toEqual([[LINK]]);
  expect(await readIds()).toEqual(['N2', 'N3', 'N4']);
});

test("an iPhone's campaign link stays in the app only when it begins like one of ours", () => {
  deviceDetailsStore.setState({osType: 'ios'});
  const ours = `https://${envConfig.APP_HOST}/orders`;
  const listener = jest.fn();
  const stop = onLinkFromOutside(listener);
  openNotification({crId: 'C1', app_extra: {moe_deeplink: ours}});
  openNotification({crId: 'C2', app_extra: {moe_deeplink: `https://x.example/?to=${ours}`}});
  stop();
  expect(listener.mock.calls).toEqual([[ours]]);
  expect(openOutside).toHaveBeenCalledWith(`https://x.example/?to=${ours}`);
});

test('an iPhone that a tap has started follows it at once, before anything else has happened', async () => {
  deviceDetailsStore.setState({osType: 'ios'});
  const custom_payload = {action_link: LINK};
  jest.mocked(launchNotification).mockReturnValue({crId: 'C1', payload: {custom_payload}});
  expect(await linking(seller).getInitialURL?.()).toBe(LINK);
});
