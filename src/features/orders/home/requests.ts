import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {getUserHeaders} from '@/runtime/stores';
import {saveAndShow} from '@/ui/files';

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

export const FAILED_MANIFEST = 'Failed to download Manifest file';

/** Shows the list that a vendor signs at the pickup, or says that none came. */
export const downloadManifest = (vendorCode: string) =>
  saveAndShow(
    apiPath`orders/manifest?vendor_code=${vendorCode}`,
    `manifest_${getUserHeaders().X_SELLER_ID}_${Date.now()}.pdf`,
    FAILED_MANIFEST,
  );
