/*
 * Builds `web`, then `phones`; if the first throws, the second never starts.
 */
import {build} from './builds';

build('web');
build('phones');
