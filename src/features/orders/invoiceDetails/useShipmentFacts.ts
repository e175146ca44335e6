import {useGQLQuery} from '@/runtime/graphql';
import {GET_OTC_DETAILS, GET_SHIPMENT_DETAILS} from './requests';

/** Packing changes the answers, so an earlier visit's are no good. */
/** The seller fills in a form with them. */
const asked = {fetchPolicy: 'network-only', stands: true} as const;

/** The medicines of a shipment that need their batches declared. */
export function useOverTheCounterData(shipmentId: string) {
  const variables = {shipmentIds: [shipmentId]};
  const [{data, loading}] = useGQLQuery(GET_OTC_DETAILS, {variables, ...asked});
  const details = data?.response?.otc_details?.[0];
  return {
    loading,
    itemIds: details?.otc_order_item_ids ?? [],
    mandatoryFields: details?.mandatory_fields ?? [],
  };
}

/** How the marketplace calls the package, and how large such a one usually is. */
export function useSubShipmentDetails(shipmentId: string) {
  const variables = {shipmentId};
  const [{data, loading}] = useGQLQuery(GET_SHIPMENT_DETAILS, {variables, ...asked});
  const subShipment = data?.response?.enriched_data?.[0]?.view?.sub_shipments?.[0];
  const known = subShipment?.packages?.find(({label}) => label);
  return {
    loading,
    subShipmentId: subShipment?.external_sub_shipment_id ?? '',
    usualSize: known?.dimensions ?? undefined,
  };
}
