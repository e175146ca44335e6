import {useGQLQuery} from '@/runtime/graphql';
import {GET_OTC_DETAILS, GET_SHIPMENT_DETAILS} from './requests';

/** Packing changes the answers, so an earlier visit's are no good. */
const asked = {fetchPolicy: 'network-only', stands: true} as const;

/** The medicines of a shipment that need their batches declared. */
export function useOverTheCounterData(shipmentId: string) {
  const variables = {shipmentIds: [shipmentId]};
  const [request, {fetch}] = useGQLQuery(GET_OTC_DETAILS, {variables, ...asked});
  const details = request.data?.response?.otc_details?.[0];
  return {
    request: {...request, reload: fetch},
    itemIds: details?.otc_order_item_ids ?? [],
    mandatoryFields: details?.mandatory_fields ?? [],
  };
}

/** How the marketplace calls the package, and how large such a one usually is. */
export function useSubShipmentDetails(shipmentId: string) {
  const variables = {shipmentId};
  const [request, {fetch}] = useGQLQuery(GET_SHIPMENT_DETAILS, {variables, ...asked});
  const subShipment = request.data?.response?.enriched_data?.[0]?.view?.sub_shipments?.[0];
  const known = subShipment?.packages?.find(({label}) => label);
  return {
    request: {...request, reload: fetch},
    subShipmentId: subShipment?.external_sub_shipment_id ?? '',
    usualSize: known?.dimensions ?? undefined,
  };
}
