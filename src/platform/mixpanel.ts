/*
 * Puts one Mixpanel client, shared by all calls of the port, behind plain functions. What is
 * called too early is dropped, not kept for later.
 */
import {Mixpanel} from 'mixpanel-react-native';

export type MixpanelProperties = Record<string, unknown>;

/** Until `init` has resolved, every other call does nothing. */
export interface MixpanelPort {
  init(token: string): Promise<void>;
  identify(distinctId: string): Promise<void>;
  setPeopleProperties(properties: MixpanelProperties): void;
  track(event: string, properties: MixpanelProperties): void;
  /** The next events are anonymous. */
  reset(): void;
  flush(): void;
  setLogging(enabled: boolean): void;
}

let client: Mixpanel | undefined;

export const mixpanel: MixpanelPort = {
  async init(token) {
    // Once a client is set, another token changes nothing.
    if (client) return;
    const started = new Mixpanel(token, false);
    await started.init();
    // Set only after the start has succeeded: if it rejects, `init` can be tried again.
    client = started;
  },
  identify: async distinctId => client?.identify(distinctId),
  setPeopleProperties: properties => client?.getPeople().set(properties),
  track: (event, properties) => client?.track(event, properties),
  reset: () => client?.reset(),
  flush: () => client?.flush(),
  setLogging: enabled => client?.setLoggingEnabled(enabled),
};
