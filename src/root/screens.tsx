import {useIsFocused} from '@react-navigation/native';
import {type ComponentType} from 'react';
import {type RootRouteRow, rootRoutes} from '@/routes';
import {useHasBottomTabs} from '@/runtime/remote';
import {AreaStack, screenOf} from '@/shell/screens';
import {LowerEdge} from '@/ui/layout';

type Screens = Record<string, ComponentType<object>>;

const screensOf = (make: (row: RootRouteRow) => ComponentType<object>): Screens =>
  Object.fromEntries(rootRoutes.map(row => [row.name, make(row)]));

function contentOf(row: RootRouteRow): ComponentType<object> {
  const {area, load, loadWithTabs} = row;
  if (load) return screenOf(load);
  if (!area) return () => null; // of a development build
  const Area = () => <AreaStack area={area} />;
  if (!loadWithTabs) return Area;
  const ScreenWithTabs = screenOf(loadWithTabs);
  return function AreaOfDrawer(props) {
    return useHasBottomTabs() ? <ScreenWithTabs {...props} /> : <Area />;
  };
}

/** One component a route, made once: a navigator mounts a screen anew when its component changes. */
export const tabScreens = screensOf(row => {
  const Screen = contentOf(row);
  return props => (
    <LowerEdge value={row.tab ? 'tabBar' : 'phone'}>
      <Screen {...props} />
    </LowerEdge>
  );
});

/** The drawer keeps every screen it has shown; those that are to start afresh draw nothing meanwhile. */
export const drawerScreens = screensOf(({name, drawer}) => {
  const Screen = tabScreens[name];
  if (drawer?.leaving !== 'fresh') return Screen;
  return function FreshScreen(props) {
    return useIsFocused() ? <Screen {...props} /> : null;
  };
});
