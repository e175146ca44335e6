import {type MoEngagePort, type SelfHandledCampaign} from './moengage';
import {recordCalls, type RecordedCall} from './vendorRecorder';

/**
 * A browser gets no campaigns. Journeys play one: dispatchEvent(new CustomEvent('campaign', {detail:
 * content})).
 */
function onPlayedCampaign(handler: (campaign?: SelfHandledCampaign) => void) {
  // Tests on a phone use this module, too, and have no such events.
  window.addEventListener?.('campaign', ({detail}: Event & {detail?: string}) =>
    handler({selfHandled: {campaignContent: detail}}),
  );
}

export const moEngageCalls: RecordedCall<MoEngagePort>[] = [];
export const moEngage = recordCalls(moEngageCalls, {
  onPushClicked() {},
  onInAppClicked() {},
  onSelfHandledCampaign: onPlayedCampaign,
  initialize() {},
  requestSelfHandledCampaigns() {},
  setAppStatus() {},
  setUniqueUser() {},
  logout() {},
  track() {},
  registerForPush() {},
  showInApp() {},
  setAdvertisingIdTracking() {},
});
