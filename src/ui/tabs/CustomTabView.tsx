import {type ReactElement, useContext} from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import {TabBar, TabView, type TabViewProps} from 'react-native-tab-view';
import {NumberBadge} from '../display/NumberBadge';
import {Reveal} from '../layout/reveal';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import type {TutorialStep} from '../tutorial/tour';
import {TutorialView} from '../tutorial/TutorialView';
import {getTheme, type TabTheme} from './tabThemes';

export interface TabRoute {
  key: string;
  title: string;
  /** What the tab's page needs to know, and the count in its label. */
  data?: {count?: number};
}

export interface CustomTabViewProps<Route extends TabRoute> extends Omit<
  TabViewProps<Route>,
  'navigationState' | 'style'
> {
  navigationState: {
    /** The tab in front, also at first; with -1, for none, the first one. */
    index: number;
    routes: Route[];
    /** Tabs as wide as their titles, in a bar that scrolls. */
    isScrollEnabled?: boolean;
  };
  theme?: TabTheme;
  hasCount?: boolean;
  /** The style of the whole view. */
  tabBarStyle?: StyleProp<ViewStyle>;
  tutorialStep?: TutorialStep;
  /** Draws what stands around the bar of tabs. */
  around?: (tabBar: ReactElement) => ReactElement;
}

/** A word such as "COMPLETED" needs so much, with letters of the usual size. */
const LEAST_TAB = 100;

/** Pages side by side under a bar of tabs. A page is mounted when it is first seen. */
export function CustomTabView<Route extends TabRoute>({
  navigationState,
  theme,
  hasCount = false,
  tabBarStyle,
  tutorialStep,
  around,
  ...rest
}: CustomTabViewProps<Route>) {
  const {width, fontScale} = useWindowDimensions();
  const reveal = useContext(Reveal);
  const hasNarrowTabs = width / navigationState.routes.length < LEAST_TAB * fontScale;
  const {isScrollEnabled = hasNarrowTabs} = navigationState;
  const {activeColor, style: themed} = getTheme(theme);

  const renderTabBar: TabViewProps<Route>['renderTabBar'] = bar => {
    const tabs = (
      <TabBar
        {...bar}
        // The owner keeps the index: the page moves only when that changes.
        onTabPress={event => {
          event.preventDefault();
          const index = navigationState.routes.indexOf(event.route);
          if (index !== navigationState.index) rest.onIndexChange(index);
        }}
        activeColor={activeColor}
        inactiveColor={activeColor}
        indicatorStyle={themed.indicator}
        scrollEnabled={isScrollEnabled}
        style={themed.bar}
        tabStyle={isScrollEnabled && styles.autoWidth}
      />
    );
    const tabBar = tutorialStep ? <TutorialView {...tutorialStep}>{tabs}</TutorialView> : tabs;
    return around ? around(tabBar) : tabBar;
  };

  return (
    <TabView
      lazy
      renderTabBar={renderTabBar}
      // Until the view is measured its tabs would lie above each other.
      initialLayout={{width, height: 100}}
      commonOptions={{
        label: ({route, focused}) => (
          <TabLabel route={route} focused={focused} theme={theme} hasCount={hasCount} />
        ),
      }}
      options={hasCount ? namesWithCount(navigationState.routes) : undefined}
      {...rest}
      renderScene={scene => {
        const index = navigationState.routes.indexOf(scene.route);
        return (
          <Reveal
            value={element => {
              reveal(element);
              if (index !== navigationState.index) rest.onIndexChange(index);
            }}>
            {rest.renderScene(scene)}
          </Reveal>
        );
      }}
      navigationState={{...navigationState, index: Math.max(navigationState.index, 0)}}
      style={[styles.view, tabBarStyle]}
    />
  );
}

/** What a screen reader says: a tab's own name leaves out the count. */
const namesWithCount = (routes: TabRoute[]) =>
  Object.fromEntries(
    routes.map(({key, title, data}) => [
      key,
      {accessibilityLabel: [title, data?.count].join(', ')},
    ]),
  );

interface TabLabelProps {
  route: TabRoute;
  focused: boolean;
  theme?: TabTheme;
  hasCount: boolean;
}

function TabLabel({route, focused, theme, hasCount}: TabLabelProps) {
  const {style: themed} = getTheme(theme);
  return (
    <Row style={styles.label}>
      {hasCount && (
        <NumberBadge
          style={[styles.count, focused && themed.focusedCount]}
          textStyle={[styles.countText, focused && themed.focusedCountText]}>
          {route.data?.count}
        </NumberBadge>
      )}
      <Text style={[styles.title, themed.title, focused && themed.focusedTitle]}>
        {route.title}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  // Browsers scroll what is "hidden" to a field of another page that gets the focus.
  view: Platform.select({web: {overflow: 'clip' as 'hidden'}, default: {}}),
  autoWidth: {width: 'auto'},
  label: {marginHorizontal: 4, backgroundColor: 'transparent'},
  count: {
    minWidth: 32,
    paddingHorizontal: 6,
    marginRight: 8,
    borderWidth: 0,
    backgroundColor: OvColors.Gray0,
  },
  countText: {color: OvColors.Black, fontWeight: 'bold'},
  title: {paddingVertical: 4, fontSize: 12, fontWeight: 'bold', textTransform: 'uppercase'},
});
