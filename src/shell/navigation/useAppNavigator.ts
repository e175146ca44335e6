import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {type GoToAction, type RootRouteRow, rootRoutes} from '@/routes';

/** `{screen, params}` opens a screen inside the feature. */
type GoTo = (params?: object) => void;

const rows: readonly RootRouteRow[] = rootRoutes;

function actionsOf(navigation: NavigationProp<ParamListBase>): Record<GoToAction, GoTo> {
  const open =
    ({name, firstScreen, opensAnew}: RootRouteRow): GoTo =>
    params =>
      navigation.navigate(name, params ?? firstScreen, {pop: !opensAnew});

  return Object.fromEntries(
    rows.flatMap(row => (row.goTo ?? []).map(action => [action, open(row)])),
  ) as Record<GoToAction, GoTo>;
}

/** The way from anywhere to every root route. A route that is open already is returned to. */
export function useAppNavigator() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return [{navigation}, actionsOf(navigation)] as const;
}
