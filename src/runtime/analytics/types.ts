import {type JsonRecord} from '@/runtime/util';

/** One thing that the seller saw or did. */
export interface TrackingEvent {
  screen: string;
  /** Absent for events of the page as a whole. */
  target?: string;
  page: string;
  label?: string;
  /** The verb: "click", "init" ... */
  action: string;
  params: JsonRecord;
  /** In milliseconds. */
  timestamp: number;
  version: string;
  /** Absent while nobody is logged in. */
  sellerId?: string;
  experimentId?: unknown;
  /** Made from all the above: a second delivery of the event is recognised by it. */
  eventId: string;
}

export interface AnalyticsUser {
  sellerId: string;
  accountID: string;
  tier: string;
  /** In days. */
  sellerAge?: number;
}

export type ClientTag = 'QUILLO' | 'MIXPANEL' | 'MOENGAGE';

/** A service that receives the app's events. */
export interface AnalyticsClient {
  readonly tag: ClientTag;
  initialize(): Promise<void>;
  setUser(user: AnalyticsUser): void;
  removeUser(): void;
  trackEvent(event: TrackingEvent): void;
  /** Delivers what is held back. Settles when that has succeeded or failed. */
  sendEvents(): Promise<void>;
}
