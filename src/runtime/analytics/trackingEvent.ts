import {md5} from '@/platform/digests';
import {getRemoteValue} from '@/runtime/remote';
import {getCodePushVersion, getDeviceDetails, getUserHeaders} from '@/runtime/stores';
import {safeStringify, type JsonRecord} from '@/runtime/util';
import {type TrackingEvent} from './types';

/** What a page reports. */
export type PageEvent = Pick<TrackingEvent, 'screen' | 'target' | 'page' | 'label' | 'action'> & {
  params?: object;
};

/** A plain copy that every client can send. */
function sanitizeEventParams(params: object = {}): JsonRecord {
  try {
    return JSON.parse(safeStringify(params));
  } catch {
    return {};
  }
}

function experimentId(): unknown {
  try {
    return getRemoteValue('experiment_id');
  } catch {
    return '';
  }
}

export function trackingEvent(reported: PageEvent): TrackingEvent {
  const {appVersionName, hashedDeviceId} = getDeviceDetails();
  // The id is made from this very text: the order of the fields is part of it.
  const event = {
    screen: reported.screen,
    target: reported.target,
    page: reported.page,
    label: reported.label,
    action: reported.action,
    params: sanitizeEventParams(reported.params),
    timestamp: Date.now(),
    version: `${appVersionName}_${getCodePushVersion()}`,
    sellerId: getUserHeaders().X_SELLER_ID,
    experimentId: experimentId(),
  };
  return {...event, eventId: md5(safeStringify(event) + hashedDeviceId)};
}
