import {type Area} from '../../area';
import {hub} from './hub';
import {plans} from './plans';
import {surelane} from './surelane';

/** What the marketplace tells a shop to do next to grow, and the plans that it pays for. */
export const growth: Area[] = [hub, surelane, plans];
