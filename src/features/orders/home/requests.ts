import {downloadFile} from '@/runtime/files';
import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {getUserHeaders} from '@/runtime/stores';

export type PickupVendors = Optional<{
  count: number;
  vendors: {
    pick_up_vendor?: {vendor_code: string; vendor_name: string};
    order_count: number;
    pick_up_slot_display: string;
  }[];
}>;

/** Who comes today for what is packed. */
export const fetchVendors = () => MakeRequest<PickupVendors>({path: 'orders/pickup_vendors'});

/** Saves the list that a vendor signs at the pickup and opens it; resolves false when that fails. */
export const downloadManifest = (vendorCode: string) =>
  downloadFile(
    apiPath`orders/manifest?vendor_code=${vendorCode}`,
    `manifest_${getUserHeaders().X_SELLER_ID}_${Date.now()}.pdf`,
    {},
    true,
  );
