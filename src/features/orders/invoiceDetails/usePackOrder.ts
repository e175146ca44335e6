import {useGQLMutation} from '@/runtime/graphql';
import {type Shipment} from '@/runtime/graphql/inputs.types';
import {showToast} from '@/ui/overlays';
import {PACK_ORDERS} from './requests';

/** Packs a shipment and says how that went. Resolves whether it has its label now. */
export function usePackOrder() {
  const [, {submit}] = useGQLMutation(PACK_ORDERS);
  return async (shipment: Shipment): Promise<boolean> => {
    const variables = {shipments: [shipment], vrnLiteEnabled: false};
    const {data, error} = await submit({variables});
    const outcome = data?.response?.statuses?.[0];
    const isPacked = outcome?.status === 'success';
    const failure = error?.message || outcome?.failure_reason || 'Something went wrong!';
    showToast(isPacked ? 'Invoice created successfully' : failure);
    return isPacked;
  };
}
