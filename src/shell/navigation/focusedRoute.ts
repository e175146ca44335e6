import {type NavigationState, type PartialState} from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState> | undefined;

/** The route in front, of the navigator whose state is given. */
export const focusedRoute = (state: State) => state?.routes[state.index ?? state.routes.length - 1];
