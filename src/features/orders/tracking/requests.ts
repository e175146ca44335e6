import {apiPath, MakeRequest, type Optional} from '@/runtime/net';

type TrackingDetails = Optional<{
  tracking_histories: Optional<{date_display: string; description: string; city: string}>[];
}>;

export const fetchTrackingDetails = (trackingId: string) =>
  MakeRequest<TrackingDetails>({path: apiPath`orders/tracking/${trackingId}`});
