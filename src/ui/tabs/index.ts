export {Tab, Tabs, useTabs} from './Tabs';
