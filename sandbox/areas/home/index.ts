import {type Area} from '../../area';
import {actions} from './actions';
import {figures} from './figures';
import {pickups} from './pickups';
import {strips} from './strips';

/** What the home screen shows of a shop. */
export const home: Area[] = [strips, figures, actions, pickups];
