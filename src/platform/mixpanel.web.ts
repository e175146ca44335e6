import {type MixpanelPort} from './mixpanel';
import {recordCalls} from './vendorRecorder';

export const {port: mixpanel, calls: mixpanelCalls} = recordCalls<MixpanelPort>({
  init: async () => {},
  identify: async () => {},
  setPeopleProperties() {},
  track() {},
  reset() {},
  flush() {},
  setLogging() {},
});
