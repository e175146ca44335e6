import {createStore} from '@/runtime/storage';

/** How high the row of buttons below the page in front is, the phone's own inset included. */
export const footHeight = createStore({height: 0});
