import {type Area} from '../../area';
import {search} from './search';

/** What the seller offers to buyers. */
export const listings: Area[] = [search];
