import {type Area} from '../../area';
import {insights} from './insights';
import {lists} from './lists';
import {metrics} from './metrics';

/** The menus of the app, and the figures on their tiles. */
export const menus: Area[] = [lists, metrics, insights];
