import {helperViewEvents} from './helperViewEvents';
import type {AlertRequest} from './showAlert';

/** A browser has no alert that looks like the app's: the overlay host draws one. */
export const showAlert = (request: AlertRequest) => helperViewEvents.emit('showAlert', request);
