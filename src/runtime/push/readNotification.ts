import {getDeviceDetails} from '@/runtime/stores';
import {isRecord, parseJson} from '@/runtime/util';

/** As it came: the back-end wants it back so. */
export type NotificationId = string | number;

/** What a notification says to the app. */
export interface NotificationContent {
  /** The back-end's name for it, by which it is marked as received and read. */
  id?: NotificationId;
  link?: string;
  /** The link is that of a MoEngage campaign. */
  isCampaign?: boolean;
}

const field = (record: unknown, name: string): unknown =>
  isRecord(record) ? record[name] : undefined;

const textField = (record: unknown, name: string): string | undefined => {
  const value = field(record, name);
  return typeof value === 'string' && value ? value : undefined;
};

const actionLink = (message: unknown): string | undefined => {
  const own = field(message, 'custom_payload');
  return textField(own, 'action_link') ?? textField(own, 'group_action_link');
};

/** Each phone gets a payload of its own form. */
export function readNotification(payload: unknown): NotificationContent {
  if (getDeviceDetails().osType !== 'ios') {
    const message = parseJson(textField(payload, 'message') ?? '', undefined);
    return {id: textField(payload, 'messageId'), link: actionLink(message)};
  }
  const crId = field(payload, 'crId');
  const id = typeof crId === 'number' ? crId : textField(payload, 'crId');
  const campaignLink = textField(field(payload, 'app_extra'), 'moe_deeplink');
  if (campaignLink) return {id, link: campaignLink, isCampaign: true};
  return {id, link: actionLink(field(payload, 'payload'))};
}
