import {moEngage, type SelfHandledCampaign} from '@/platform/moengage';
import {isRecord, parseJson} from '@/runtime/util';

/** A message that the app draws itself, as the campaign's author wrote it. */
export interface CampaignContent {
  priority: number | string;
  message: string;
}

type CampaignListener = (error: string | null, content?: CampaignContent) => void;

function read(campaign: SelfHandledCampaign = {}): CampaignContent | string {
  if (Object.keys(campaign).length === 0) return 'Empty or undefined payload';
  const content = parseJson(campaign.selfHandled?.campaignContent ?? '', undefined);
  if (content === undefined) return 'Failed to parse campaign content';
  const {priority, message} = isRecord(content) ? content : {};
  if (!priority || !message || typeof message !== 'string') return 'Payload incorrect';
  return {priority: priority as CampaignContent['priority'], message};
}

/** Tells of each self-handled campaign; a second listener replaces the first. */
export const setAppCampaignSelfHandled = (listener: CampaignListener): void =>
  moEngage.onSelfHandledCampaign(campaign => {
    const content = read(campaign);
    if (typeof content === 'string') listener(content);
    else listener(null, content);
  });

/** Asks MoEngage for a campaign that it draws over the app. */
export const showInAppMoEngageCampaign = (): void => moEngage.showInApp();
