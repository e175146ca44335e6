export {BottomTabs} from './BottomTabs';
export {bottomBarRouteNames} from './tabs';
