import {crashReports} from '@/platform/firebase';
import {moEngage} from '@/platform/moengage';
import {__DEV__, envConfig} from '@/runtime/config';
import {getDeviceDetails} from '@/runtime/stores';
import {actionName} from './actionName';
import {reportInstallOrUpdate} from './moEngageAppStatus';
import {type AnalyticsClient} from './types';

function track(name: string, attributes: Record<string, unknown>): void {
  if (!__DEV__) moEngage.track(name, attributes, true);
}

export const moEngageClient: AnalyticsClient = {
  tag: 'MOENGAGE',
  async initialize() {
    crashReports.log('MoEngage initializing');
    moEngage.initialize(envConfig.MOENGAGE_KEY);
    reportInstallOrUpdate();
    moEngage.requestSelfHandledCampaigns();
    crashReports.log('MoEngage initialization completed');
  },
  setUser({sellerId}) {
    moEngage.setUniqueUser(sellerId);
    track('Login', {
      seller_id: sellerId,
      'Login Time': Date.now(),
      'Device ID': getDeviceDetails().hashedDeviceId,
    });
    moEngage.registerForPush();
  },
  removeUser: () => moEngage.logout(),
  trackEvent: event =>
    track((event.params.label as string) || event.label || actionName(event), {
      seller_id: event.sellerId,
      ...event.params,
    }),
  sendEvents: async () => {}, // MoEngage delivers on its own
};
