export {CollapsibleTabView, useCollapsingScroll} from './CollapsibleTabView';
export {CustomTabView, type TabRoute} from './CustomTabView';
export {MenuButton} from './MenuButton';
export {PageMenu} from './PageMenu';
export {
  ScrollableTabView,
  ScrollableTabViewSection,
  type SectionScroller,
} from './ScrollableTabView';
export {SearchBarDummy} from './SearchBarDummy';
export {Tab, Tabs, useTabs} from './Tabs';
export {useTabList} from './useTabList';
export type {TabTheme} from './tabThemes';
