import {CommonActions} from '@react-navigation/native';
import {type RootRoute} from '@/routes';
import {navigationRef} from '@/runtime/links';

/** Leaves everything that is open for one route. */
export function resetNavigation({route, params}: {route: RootRoute; params?: object}): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({index: 0, routes: [{name: route, params}]}));
}
