import {type Area} from '../../area';
import {codes} from './codes';
import {details} from './details';
import {newListing} from './newListing';
import {search} from './search';
import {startSelling} from './startSelling';

/** What the marketplace knows of products, whoever sells them. */
export const catalogue: Area[] = [search, details, startSelling, codes, newListing];
