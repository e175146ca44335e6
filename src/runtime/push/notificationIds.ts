import {MakeRequest} from '@/runtime/net';
import {createUserPersistedStore} from '@/runtime/storage';
import {outbox} from '@/runtime/util';
import {type NotificationId} from './readNotification';

type Ids = {receivedId: NotificationId[]; clickedId: NotificationId[]};

/** Notifications that the back-end has not been told of yet. */
const idStore = createUserPersistedStore<Ids>({
  storageKey: 'NOTIFICATION_ID',
  initialState: {receivedId: [], clickedId: []},
});

/** Each delivered id leaves once: the same one may have come again meanwhile. */
function without(ids: NotificationId[], delivered: NotificationId[]): NotificationId[] {
  const gone = [...delivered];
  return ids.filter(id => {
    const at = gone.indexOf(id);
    if (at >= 0) gone.splice(at, 1);
    return at < 0;
  });
}

const marks = (list: keyof Ids, path: string) =>
  outbox<NotificationId>({
    limit: 50,
    store: {
      count: () => idStore.getState()[list].length,
      add: added => idStore.setState(ids => ({[list]: [...ids[list], ...added]})),
      oldest: () => idStore.getState()[list],
      remove: delivered => idStore.setState(ids => ({[list]: without(ids[list], delivered)})),
    },
    async deliver(notification_ids) {
      if (notification_ids.length === 0) return true;
      const {error} = await MakeRequest({
        method: 'post',
        changes: 'nothing if sent twice',
        path,
        body: {notification_ids},
      });
      return !error;
    },
  });

const outboxes = {
  received: marks('receivedId', 'notification/update/mark_received'),
  clicked: marks('clickedId', 'notification/update/mark_read'),
};

/** Tells the back-end, with the next batch, that a notification arrived or was tapped. */
export const sendNotifications = (id: NotificationId, kind: 'received' | 'clicked'): void =>
  outboxes[kind].add(id);

/** The session is about to end, and with it the right to mark. */
export function onLogoutSendNotifications(): void {
  void outboxes.clicked.flush();
  void outboxes.received.flush();
}
