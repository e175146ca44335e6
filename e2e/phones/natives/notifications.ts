import {type System} from '../Phone';
import {type RunningApp} from '../RunningApp';
import {type Modules} from './modules';

export const TASK_EVENT = 'TaskManager.executeTask';

export interface Push {
  id: string;
  /** Where a tap on it leads. */
  link?: string;
}

/** What the marketplace sends to each phone. */
const payloadOf = (system: System, {id, link: action_link}: Push) =>
  system === 'android'
    ? {messageId: id, message: JSON.stringify({custom_payload: {action_link}})}
    : {crId: id, payload: {custom_payload: {action_link}}};

/** A tap on it while the app runs. */
export const tapOn = (system: System, push: Push) => {
  const payload = payloadOf(system, push);
  const trigger = system === 'android' ? {remoteMessage: {data: payload}} : {payload};
  return tap(push.id, {data: null}, {type: 'push', ...trigger});
};

/** What Android draws itself while the app is closed comes without its message. */
const tapThatStartsApp = (system: System, push: Push) =>
  system === 'android' ? tap(push.id, {data: payloadOf(system, push)}, null) : tapOn(system, push);

const tap = (identifier: string, content: object, trigger: object | null) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {date: Date.now(), request: {identifier, content, trigger}},
});

/** One that comes while the app is away wakes a task of the app. */
export const taskFor = (system: System, push: Push) => ({
  data: {data: payloadOf(system, push), notification: null},
  executionInfo: {eventId: push.id, taskName: 'notification-received'},
});

export function notifications({phone, start}: RunningApp): Modules {
  let last = start.tapped && tapThatStartsApp(phone.system, start.tapped);
  return {
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => last ?? null,
      clearLastNotificationResponse: () => void (last = undefined),
    },
    ExpoTaskManager: {EVENT_NAME: TASK_EVENT},
  };
}
