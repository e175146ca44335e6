import {mixpanel} from '@/platform/mixpanel';
import {envConfig} from '@/runtime/config';
import {debugSettings, getDCSConfig} from '@/runtime/stores';
import {mixPanelPage} from './mixPanelPages';
import {type AnalyticsClient, type TrackingEvent} from './types';

/** Campaign parameters have properties of their own. */
const CAMPAIGN = {
  utm_campaign: 'UTM_campaign',
  utm_source: 'UTM_source',
  utm_medium: 'UTM_medium',
};

/** Moves the campaign out of the event's parameters: the clients that are told later get none. */
function takeCampaign(params: TrackingEvent['params']) {
  const campaign: Record<string, unknown> = {};
  for (const [name, property] of Object.entries(CAMPAIGN)) {
    if (!params[name]) continue;
    campaign[property] = params[name];
    delete params[name];
  }
  return campaign;
}

/** Pages that Mixpanel does not know have no name for their opening, and are not reported. */
function eventName({action, label, target = ''}: TrackingEvent, visited?: string): string {
  if (action === 'init') return visited ? `Visited ${visited} - mobile` : '';
  return label || `${action} ${target}`;
}

export const mixPanelClient: AnalyticsClient = {
  tag: 'MIXPANEL',
  async initialize() {
    await mixpanel.init(envConfig.MIXPANEL_ID);
    if (debugSettings.showTrackingEvents) mixpanel.setLogging(true);
  },
  async setUser({accountID, sellerId, tier, sellerAge}) {
    await mixpanel.identify(accountID);
    mixpanel.setPeopleProperties({
      MP_account_ID: accountID,
      Seller_ID: sellerId,
      Seller_tier: tier,
      Seller_age_OV_days: sellerAge,
      Seller_role: 'Admin',
      nav_group_variant: getDCSConfig().enableBottomNavigation ?? true,
      $name: 'NA',
      $email: 'NA',
    });
  },
  removeUser: () => mixpanel.reset(),
  trackEvent(event) {
    const page = mixPanelPage(event);
    const campaign = takeCampaign(event.params);
    const name = eventName(event, page?.visited);
    if (!name || !getDCSConfig().enableMixpanel) return;
    mixpanel.track(name, {
      Channel: 'Mobile',
      Category: page?.category,
      Page: page?.name,
      Version: event.version,
      ...campaign,
      ...event.params,
    });
  },
  sendEvents: async () => mixpanel.flush(),
};

/** Changes what Mixpanel knows of the seller. */
export const updateUserProperty = (name: string, value: unknown): void =>
  mixpanel.setPeopleProperties({[name]: value});
