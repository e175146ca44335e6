export {CustomTabView, type TabRoute} from './CustomTabView';
export {PageMenu} from './PageMenu';
export {SearchBarDummy} from './SearchBarDummy';
export {Tab, Tabs, useTabs} from './Tabs';
export {useTabList} from './useTabList';
export type {TabTheme} from './tabThemes';
