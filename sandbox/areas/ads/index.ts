import {type Area} from '../../area';
import {follow} from './follow';
import {wallet} from './wallet';
import {wizard} from './wizard';

/** Campaigns that show the shop's products to more buyers, and what pays for them. */
export const ads: Area[] = [follow, wizard, wallet];
