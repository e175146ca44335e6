import {type MoEngagePort} from './moengage';
import {recordCalls} from './vendorRecorder';

export const {port: moEngage, calls: moEngageCalls} = recordCalls<MoEngagePort>({
  onPushClicked() {},
  onInAppClicked() {},
  onSelfHandledCampaign() {},
  initialize() {},
  requestSelfHandledCampaigns() {},
  setAppStatus() {},
  setUniqueUser() {},
  logout() {},
  track() {},
  registerForPush() {},
  takePushToken() {},
  takePush() {},
  showInApp() {},
  setAdvertisingIdTracking() {},
});
