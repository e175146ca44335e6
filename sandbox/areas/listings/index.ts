import {type Area} from '../../area';
import {changes} from './changes';
import {commission} from './commission';
import {details} from './details';
import {editForm} from './editForm';
import {home} from './home';
import {quality} from './quality';
import {search} from './search';

/** What the seller offers to buyers. */
export const listings: Area[] = [search, details, quality, changes, home, commission, editForm];
