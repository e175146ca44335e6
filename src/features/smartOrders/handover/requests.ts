import {MakeRequest, type Optional, readReply} from '@/runtime/net';
import {inWarehouse} from '../list/requests';

type VendorsReply = Optional<{data: {vendor_group_code: string}[]}>;

/** Who takes parcels on; or all of them together. */
interface LogisticsPartnerOption {
  id: string;
  label: string;
  vendorCodes: string[];
}

function transformVendorList({data}: VendorsReply): LogisticsPartnerOption[] {
  const codes = (data ?? []).map(({vendor_group_code}) => vendor_group_code);
  const partners = codes.map(code => ({id: code, label: code, vendorCodes: [code]}));
  const all = {id: codes.join(','), label: 'All Logistics Partners', vendorCodes: codes};
  return codes.length > 1 ? [all, ...partners] : partners;
}

export const fetchSmartOrdersVendorsList = async (warehouseId: string) =>
  readReply(
    await MakeRequest<VendorsReply>({
      path: 'orders/smart/partnerList',
      headers: inWarehouse(warehouseId),
    }),
    transformVendorList,
  );
