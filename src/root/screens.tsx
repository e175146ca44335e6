import {useIsFocused} from '@react-navigation/native';
import {type RootRouteRow, rootRoutes, type RootScreen} from '@/routes';
import {ComingScreen} from '@/shell/ComingScreen';
import {bottomBarRouteNames} from '@/shell/tabBar';
import {LowerEdge} from '@/ui/layout';
import {LazyScreen} from './LazyScreen';

type Screens = Record<string, RootScreen>;

const screensOf = (make: (row: RootRouteRow) => RootScreen): Screens =>
  Object.fromEntries(rootRoutes.map(row => [row.name, make(row)]));

/** One component a route, made once: a navigator mounts a screen anew when its component changes. */
export const tabScreens = screensOf(({name, title, load}) => props => (
  <LowerEdge value={bottomBarRouteNames.includes(name) ? 'tabBar' : 'phone'}>
    {load ? <LazyScreen load={load} {...props} /> : <ComingScreen title={title} />}
  </LowerEdge>
));

/** The drawer keeps every screen it has shown; those that are to start afresh draw nothing meanwhile. */
export const drawerScreens = screensOf(({name, drawer}) => {
  const Screen = tabScreens[name];
  if (drawer !== 'fresh') return Screen;
  return function FreshScreen(props) {
    return useIsFocused() ? <Screen {...props} /> : null;
  };
});
