import {
  CommonActions,
  DrawerActions,
  DrawerRouter,
  type NavigationState,
  StackRouter,
} from '@react-navigation/native';
import {keepPlace} from '@/platform/browserHistory';
import {navigationRef} from './navigationRef';

interface Goal {
  name: string;
  params?: object;
  path?: string;
  /** Returns to what is open already, and closes what lies above. */
  pop?: boolean;
}

/** A root route, and in an area one of its screens. */
interface RootGoal extends Goal {
  params?: {screen?: string; params?: object; path?: string};
}

const routers = {stack: StackRouter({}), drawer: DrawerRouter({backBehavior: 'history'})};

const wayTo = (payload: Goal) => ({type: 'NAVIGATE', payload}) as const;

/** What a navigator shows once it has followed. */
function afterStep(state: NavigationState, step: CommonActions.Action) {
  const {getStateForAction} = routers[state.type as keyof typeof routers];
  const options = {routeNames: state.routeNames, routeParamList: {}, routeGetIdList: {}};
  return getStateForAction(state as never, step, options) as NavigationState | null;
}

const after = (state: NavigationState, goal: Goal) => afterStep(state, wayTo(goal));

/** What all navigators show then; nothing where no area is open that would follow by itself. */
function afterInside(root: NavigationState, goal: RootGoal): NavigationState | undefined {
  const next = after(root, goal);
  const area = next?.routes[next.index];
  const {screen, params, path} = goal.params ?? {};
  if (!next || !screen || area?.state?.stale !== false) return;
  const state = after(area.state as NavigationState, {name: screen, params, path, pop: true});
  if (!state) return;
  // What the area was opened with has been followed.
  const followed = root.routes.find(({key}) => key === area.key)?.params;
  const routes = next.routes.map(route =>
    route === area ? {...area, params: followed, state} : route,
  );
  return {...next, routes};
}

/** What all navigators show once others come beneath the screen. A browser counts no step for these. */
function afterAtNewPlace(root: NavigationState, goal: RootGoal): NavigationState | null {
  const next = after(root, goal);
  if (!next) return null;
  keepPlace();
  return {...next, key: `${next.key}+`};
}

/**
 * The way to every screen. An area that is open would take a new `{screen}` by itself, and close others
 * without telling them: here it is one step of which each screen hears that it closes.
 */
export function openScreen({pop = true, ...rest}: RootGoal, {bringsOthers = false} = {}): void {
  const goal = {...rest, pop};
  // By itself the drawer closes only for another area: what opens in the one in front would lie beneath it.
  if (navigationRef.getRootState()?.type === 'drawer') {
    navigationRef.dispatch(DrawerActions.closeDrawer());
  }
  const root = navigationRef.getRootState();
  const next = root && (bringsOthers ? afterAtNewPlace : afterInside)(root, goal);
  const way = next ? CommonActions.reset(next) : wayTo(goal);
  navigationRef.dispatch({...way, target: root?.key});
}

/**
 * Leads from the area in front to what was open before it; false where nothing was. The drawer's look
 * keeps all areas as they are: this one closes there, too, and each of its screens hears of it.
 */
export function leaveArea(): boolean {
  const root = navigationRef.getRootState();
  const next = root && afterStep(root, CommonActions.goBack());
  if (!next) return false;
  const {key} = root.routes[root.index];
  const routes = next.routes.map(route => (route.key === key ? {name: route.name} : route));
  navigationRef.dispatch({...CommonActions.reset({...next, routes}), target: root.key});
  return true;
}
