import {type Area} from '../../area';
import {feedback} from './feedback';
import {help} from './help';
import {inbox} from './inbox';
import {preferences} from './preferences';
import {surveys} from './surveys';
import {tabBar} from './tabBar';
import {updates} from './updates';

/** What the app's own frame asks for, whichever screen it holds. */
export const shell: Area[] = [tabBar, inbox, preferences, surveys, feedback, updates, help];
