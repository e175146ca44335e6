import {useGQLQuery} from '@/runtime/graphql';
import {showToast} from '@/ui/overlays';
import {type Size} from './packedShipment';
import {CHECK_SIZE} from './requests';

interface Package {
  shipmentId: string;
  subShipmentId: string;
  /** The weight is in kilograms. */
  size: Size;
}

/**
 * Asks whether a package can be as large and as heavy as the seller says. Resolves with what the
 * server has against it, which is the empty text when it may leave, and with nothing when there was
 * no verdict.
 */
export function useSizeCheck() {
  const [, {fetch}] = useGQLQuery(CHECK_SIZE, {lazy: true, fetchPolicy: 'no-cache'});
  return async ({shipmentId, subShipmentId, size}: Package): Promise<string | undefined> => {
    const dimensions = {...size, weight: size.weight * 1000};
    const {data, error} = await fetch({
      shipments: [
        {
          external_shipment_id: shipmentId,
          sub_shipments: [{external_sub_shipment_id: subShipmentId, dimensions}],
        },
      ],
    });
    if (error) {
      if (error !== 'CANCELLED') showToast('Something went wrong!');
      return undefined;
    }
    const verdict = data.response?.shipments?.[0]?.sub_shipments?.[0];
    return verdict?.error_level === 'ERROR' ? (verdict.message ?? '') : '';
  };
}
