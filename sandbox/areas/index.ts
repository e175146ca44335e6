import {type Area} from '../area';
import {session} from './session';

/** Everything the marketplace can do. A feature's calls are one more folder, and one more row here. */
export const areas: Area[] = [session];
