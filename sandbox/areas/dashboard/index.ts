import {type Area} from '../../area';
import {dashboardSession} from './session';
import {site} from './site';

/** The seller web dashboard that the app shows in its web views. */
export const dashboard: Area[] = [dashboardSession, site];
