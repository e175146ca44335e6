import {__DEV__} from '@/runtime/config';
import {MakeRequest} from '@/runtime/net';
import {outbox} from '@/runtime/util';
import {actionName} from './actionName';
import {storedEvents} from './storedEvents';
import {type AnalyticsClient, type TrackingEvent} from './types';

/** An event as the in-house pipeline takes it. */
interface QuilloEventRecord {
  event_id: string;
  seller_id?: string;
  category: string;
  action: string;
  label?: string;
  value: number;
  timestamp: number;
  version: string;
  experiment_id: unknown;
}

const quilloRecord = (event: TrackingEvent): QuilloEventRecord => ({
  event_id: event.eventId,
  seller_id: event.sellerId,
  category: event.screen,
  action: actionName(event),
  label: event.label || (event.params.label as string | undefined),
  value: 0,
  timestamp: event.timestamp,
  version: event.version,
  experiment_id: event.experimentId || '',
});

async function sendQuilloEvents(events: QuilloEventRecord[]): Promise<boolean> {
  const {data} = await MakeRequest<{message?: string}>({
    method: 'post',
    changes: 'nobody sees',
    path: '/ingestion/event',
    body: {events},
  });
  return data?.message === 'success';
}

const events = outbox({
  store: storedEvents<QuilloEventRecord>('EVENTS_QUILLO'),
  limit: 20,
  deliver: sendQuilloEvents,
});

let fresh: QuilloEventRecord[] = [];

function storeFresh() {
  const records = fresh;
  fresh = [];
  events.add(...records);
}

/** The in-house pipeline: events are kept on the device and go out in batches. */
export const quilloClient: AnalyticsClient = {
  tag: 'QUILLO',
  initialize: async () => {},
  setUser() {},
  removeUser() {},
  trackEvent(event) {
    if (__DEV__) return;
    // Whoever reports an event does not wait for the disk, and a page of rows that report one each
    // is written once: every writing costs as much as a whole page of events.
    if (fresh.push(quilloRecord(event)) > 1) return;
    void Promise.resolve()
      .then(storeFresh)
      .catch(() => {});
  },
  sendEvents: async () => (__DEV__ ? undefined : events.flush()),
};
