import {useIsFocused} from '@react-navigation/native';
import {type RootRouteRow, rootRoutes, type RootScreen} from '@/routes';
import {LazyScreen} from './LazyScreen';

type Screens = Record<string, RootScreen>;

const screensOf = (make: (row: RootRouteRow) => RootScreen): Screens =>
  Object.fromEntries(rootRoutes.map(row => [row.name, make(row)]));

/** One component a route, made once: a navigator mounts a screen anew when its component changes. */
export const tabScreens = screensOf(row => props => <LazyScreen row={row} {...props} />);

/** The drawer keeps every screen it has shown; those that are to start afresh draw nothing meanwhile. */
export const drawerScreens = screensOf(row =>
  row.drawer === 'fresh'
    ? function FreshScreen(props) {
        return useIsFocused() ? <LazyScreen row={row} {...props} /> : null;
      }
    : tabScreens[row.name],
);
