/*
 * Serves browsers with a Mixpanel port that sends nothing; `recordCalls` gets the exported list
 * for its calls.
 */
import {type MixpanelPort} from './mixpanel';
import {recordCalls, type RecordedCall} from './vendorRecorder';

export const mixpanelCalls: RecordedCall<MixpanelPort>[] = [];
export const mixpanel = recordCalls(mixpanelCalls, {
  init: async () => {},
  identify: async () => {},
  setPeopleProperties() {},
  track() {},
  reset() {},
  flush() {},
  setLogging() {},
});
