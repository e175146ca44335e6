import {runInContext} from 'node:vm';
import {doNothing, filledUp} from './modules';

/** As the app hands things over to the runtime of the animations. */
interface Handed<Value> {
  value: Value;
}

/**
 * Phones run animations in a runtime of their own. Here that is the app's: where the library sees a test, it
 * keeps to plain JavaScript.
 */
export const animations = () => ({
  jest: {},
  _getAnimationTimestamp: () => performance.now(),
  __reanimatedModuleProxy: filledUp({}),
  __workletsModuleProxy: filledUp(
    {scheduleOnUI: (jobs: Handed<Handed<() => void>[]>) => jobs.value.forEach(job => job.value())},
    name => (name.startsWith('create') ? (value: unknown) => ({value}) : doNothing),
  ),
});

/** What is marked for that runtime would else be taken apart, to be sent there as text. */
export function keepFunctionsWhole(world: Parameters<typeof runInContext>[1]) {
  Object.defineProperty(runInContext('Function.prototype', world), '__workletHash', {
    set(this: object) {
      Object.defineProperty(this, '__workletHash', {value: ''});
    },
  });
}
