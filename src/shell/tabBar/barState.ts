import {type NavigationState, type PartialState} from '@react-navigation/native';
import {focusedRoute} from '../navigation';
import {isMainArea} from './tabs';

type State = NavigationState | PartialState<NavigationState> | undefined;

const isPushed = (state: State) => (state?.routes.length ?? 0) > 1;

/** A stack that a link opened further in stands on one screen, but not on its first. */
function isOnFirstScreen(state: State): boolean {
  if (!state || isPushed(state)) return !state;
  const [first] = state.routeNames ?? [];
  return !first || focusedRoute(state)?.name === first;
}

/** The bar belongs to the first screens of the main areas; elsewhere it would cover last rows. */
export function isBarVisible(root: State): boolean {
  const focused = focusedRoute(root);
  if (!root || !focused) return true;
  const busyArea = root.routes.some(
    ({name, state}) => ['Orders', 'Listings'].includes(name) && isPushed(state),
  );
  return isMainArea(focused.name) && isOnFirstScreen(focused.state) && !busyArea;
}
