import {CommonActions, type NavigationProp, useNavigation} from '@react-navigation/native';
import {
  firstScreenOf,
  type GoToActions,
  type RootParams,
  type RootRouteRow,
  rootRoutes,
} from '@/routes';
import {withSlips} from './functionsInParams';

const rows: readonly RootRouteRow[] = rootRoutes;

/**
 * Inside an area, too, a screen that is open already is returned to. The navigator follows a
 * `{screen}` once for each object, so every press hands over a new one.
 */
const returning = (params: {screen?: string; params?: object} = {}) =>
  params.screen
    ? {...params, params: params.params && withSlips(params.params), pop: true}
    : params;

/** The way from anywhere to every root route. A route that is open already is returned to. */
export function useAppNavigator() {
  const navigation = useNavigation();
  return [{navigation}, actionsOf(navigation)] as const;
}

function actionsOf({dispatch}: Pick<NavigationProp<RootParams>, 'dispatch'>): GoToActions {
  const open =
    ({name, area, opensAnew, opensFirst}: RootRouteRow) =>
    (params: object | undefined = opensFirst && area && {screen: firstScreenOf(area)}) =>
      dispatch(CommonActions.navigate(name, params && returning(params), {pop: !opensAnew}));

  return Object.fromEntries(
    rows.flatMap(row => (row.goTo ?? []).map(action => [action, open(row)])),
  ) as GoToActions;
}
