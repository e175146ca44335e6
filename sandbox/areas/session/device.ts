import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';

type Marks = SellerCall<{notification_ids?: unknown[]}>;

function requireIds({body}: Marks): void {
  if (!body.notification_ids?.length) throw new Refusal(400, {message: 'No notification ids'});
}

/** The phone's push token, and what became of the notifications sent to it. */
export const device: Area = {
  sellerRoutes: {
    'POST /device'({body}: SellerCall<{gcm_id?: string; apn_id?: string}>) {
      if (!body.gcm_id && !body.apn_id) throw new Refusal(400, {message: 'No push token'});
    },
    'POST /notification/update/mark_received': requireIds,
    'POST /notification/update/mark_read': requireIds,
  },
};
