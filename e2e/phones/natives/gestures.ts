import {setTimeout as wait} from 'node:timers/promises';
import {type RunningApp} from '../RunningApp';
import {type Modules} from './modules';

/** What follows a finger is watched by the phone, and known to it by a number. */
export const gestures = ({gestures}: RunningApp): Modules => ({
  RNGestureHandlerModule: {
    createGestureHandler: (_kind: string, id: number) => void gestures.push(id),
  },
});

const BEGAN = 2;
const ACTIVE = 4;

/** A finger pulls what takes the gesture. */
export async function pull(app: RunningApp, handlerTag: number, across: number, down: number) {
  // The app has drawn it, and listens to it anew in the timer that follows.
  await wait(1);
  app.emit('onGestureHandlerStateChange', {handlerTag, oldState: BEGAN, state: ACTIVE});
  app.emit('onGestureHandlerEvent', {handlerTag, translationX: across, translationY: down});
}
