import {type Shipment} from '@/runtime/graphql/inputs.types';
import {showToast} from '@/ui/overlays';
import {packOrder} from './requests';

/** Packs a shipment and says how that went. Resolves whether it has its label now. */
export async function packAndTell(shipment: Shipment): Promise<boolean> {
  const {error} = await packOrder(shipment);
  showToast(error ? error.message || 'Something went wrong!' : 'Invoice created successfully');
  return !error;
}
