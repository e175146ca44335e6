export {CollapsibleTabView, PinnedTabView} from './CollapsibleTabView';
export {CollapsingHead, PinnedBar, useCollapsingScroll} from './CollapsingHead';
export {CustomTabView, type TabRoute} from './CustomTabView';
export {KeptPanes} from './KeptPanes';
export {MenuButton} from './MenuButton';
export {PageMenu} from './PageMenu';
export {
  ScrollableTabView,
  ScrollableTabViewSection,
  type SectionScroller,
} from './ScrollableTabView';
export {type SectionLabel, TAB_STRIP_HEIGHT} from './SectionTabs';
export {SearchBarDummy} from './SearchBarDummy';
export {Tab, Tabs, useTabs} from './Tabs';
