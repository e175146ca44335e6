import {__DEV__} from '@/runtime/config';
import {debugSettings} from '@/runtime/stores';
import {trackingEvent, type PageEvent} from './trackingEvent';
import {type AnalyticsClient, type AnalyticsUser, type ClientTag} from './types';

/** Hands every event to the clients that its page asked for. It never fails a caller. */
export class AnalyticsManager {
  constructor(private readonly clients: readonly AnalyticsClient[]) {}

  initialize(): Promise<void> {
    return this.tell(client => client.initialize());
  }

  onLogin(user: AnalyticsUser): void {
    void this.tell(client => client.setUser(user));
  }

  onLogout(): void {
    void this.tell(client => client.removeUser());
  }

  fireEvent(reported: PageEvent, clientTags: readonly ClientTag[] = ['QUILLO', 'MIXPANEL']): void {
    const event = trackingEvent(reported);
    // eslint-disable-next-line no-console
    if (__DEV__ && debugSettings.showTrackingEvents) console.log('TRACK =>', event);
    void this.tell(client => clientTags.includes(client.tag) && client.trackEvent(event));
  }

  /** Settles when every stored event is delivered, or is back in store. */
  sendEvents(): Promise<void> {
    return this.tell(client => client.sendEvents());
  }

  /** One after another, at once. What fails for one client still reaches the others. */
  private async tell(tellOne: (client: AnalyticsClient) => unknown): Promise<void> {
    await Promise.allSettled(this.clients.map(async client => tellOne(client)));
  }
}
