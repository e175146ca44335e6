import {type Area} from '../../area';
import {actions} from './actions';
import {figures} from './figures';
import {newsAndChallenges} from './news';
import {pickups} from './pickups';
import {selection} from './selection';
import {yearInStories} from './stories';
import {strips} from './strips';

/** What the home screen shows of a shop. */
export const home: Area[] = [
  strips,
  figures,
  actions,
  pickups,
  selection,
  newsAndChallenges,
  yearInStories,
];
