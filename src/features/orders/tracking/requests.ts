import {apiPath, MakeRequest} from '@/runtime/net';

interface TrackingDetails {
  tracking_histories?: {date_display?: string; description?: string; city?: string}[];
}

export const fetchTrackingDetails = (trackingId: string) =>
  MakeRequest<TrackingDetails>({path: apiPath`orders/tracking/${trackingId}`});
