import ReactMoE, {
  MoEAppStatus,
  MoEProperties,
  type MoEInAppNavigation,
} from 'react-native-moengage';

export interface PushClick {
  /** All that the sender put into the notification. */
  payload?: {gcm_webUrl?: string; [field: string]: unknown};
}
export interface InAppClick {
  navigation?: {url?: string};
}
/** A campaign that the app draws itself; its content is JSON text. */
export interface SelfHandledCampaign {
  selfHandled?: {campaignContent?: string};
}

/** Each `on...` keeps one handler: a second one replaces the first. */
export interface MoEngagePort {
  onPushClicked(handler: (click?: PushClick) => void): void;
  onInAppClicked(handler: (click?: InAppClick) => void): void;
  onSelfHandledCampaign(handler: (campaign?: SelfHandledCampaign) => void): void;
  initialize(appId: string): void;
  requestSelfHandledCampaigns(): void;
  setAppStatus(status: 'install' | 'update'): void;
  setUniqueUser(id: string): void;
  logout(): void;
  /** Attributes without a value are left out. */
  track(event: string, attributes: Record<string, unknown>, interactive: boolean): void;
  registerForPush(): void;
  showInApp(): void;
  setAdvertisingIdTracking(isAllowed: boolean): void;
}

export const moEngage: MoEngagePort = {
  onPushClicked: handler =>
    ReactMoE.setEventListener('pushClicked', ({data}) =>
      // The vendor's types call it a Map; it is a plain record.
      handler({payload: data.payload as unknown as PushClick['payload']}),
    ),
  onInAppClicked: handler =>
    ReactMoE.setEventListener('inAppCampaignClicked', click => {
      // The vendor's types leave out what was clicked.
      const {action} = click as unknown as {action?: MoEInAppNavigation};
      handler({navigation: action && {url: action.navigationUrl?.toString()}});
    }),
  onSelfHandledCampaign: handler =>
    ReactMoE.setEventListener('inAppCampaignSelfHandled', ({campaign}) =>
      handler({selfHandled: {campaignContent: campaign.payload}}),
    ),
  initialize: appId => ReactMoE.initialize(appId),
  requestSelfHandledCampaigns: () => ReactMoE.getSelfHandledInApp(),
  setAppStatus: status =>
    ReactMoE.setAppStatus(status === 'install' ? MoEAppStatus.Install : MoEAppStatus.Update),
  setUniqueUser: id => ReactMoE.identifyUser(id),
  logout: () => ReactMoE.logout(),
  track(event, attributes, interactive) {
    const properties = new MoEProperties();
    for (const [name, value] of Object.entries(attributes)) {
      properties.addAttribute(name, value as string);
    }
    if (!interactive) properties.setNonInteractiveEvent();
    ReactMoE.trackEvent(event, properties);
  },
  registerForPush: () => ReactMoE.registerForPush(),
  showInApp: () => ReactMoE.showInApp(),
  setAdvertisingIdTracking: isAllowed =>
    isAllowed ? ReactMoE.enableAdIdTracking() : ReactMoE.disableAdIdTracking(),
};
