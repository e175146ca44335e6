import {type Area} from '../../area';
import {form} from './form';
import {photos} from './photos';
import {requests} from './requests';

/** Products on their way into the catalogue, and changes to those that are there. */
export const drafts: Area[] = [photos, requests, form];
