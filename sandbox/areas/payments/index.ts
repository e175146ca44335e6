import {type Area} from '../../area';
import {breakups} from './breakups';
import {details} from './details';
import {lists} from './lists';

/** What the shop is paid, when, and how each amount comes about. */
export const payments: Area[] = [lists, details, breakups];
