import {type Area} from '../../area';
import {packing} from './packing';
import {selection} from './selection';
import {shipping} from './shipping';

/** What a seller has sold, on its way from the order to the buyer. */
export const orders: Area[] = [shipping, packing, selection];
