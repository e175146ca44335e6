export {setMoEngageClickListeners} from './campaignClicks';
export {followLinkBeforeLogin} from './linkBeforeLogin';
export {linking} from './linking';
export {onLogoutSendNotifications, sendNotifications} from './notificationIds';
export {readNotification} from './readNotification';
export {
  setAppCampaignSelfHandled,
  showInAppMoEngageCampaign,
  type CampaignContent,
} from './selfHandledCampaigns';
export {useNotificationHook} from './useNotificationHook';
export {usePushNotificationTokenUpdates} from './usePushNotificationTokenUpdates';
