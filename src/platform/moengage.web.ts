import {type MoEngagePort} from './moengage';
import {recordCalls, type RecordedCall} from './vendorRecorder';

export const moEngageCalls: RecordedCall<MoEngagePort>[] = [];
export const moEngage = recordCalls(moEngageCalls, {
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
