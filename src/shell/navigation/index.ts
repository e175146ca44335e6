export {BackToList} from './BackToList';
export {createHandover} from './createHandover';
export {focusedRoute} from './focusedRoute';
export {resetNavigation} from './resetNavigation';
export {type OrdersView, TabProvider, useTabContext} from './TabProvider';
export {useAppNavigator} from './useAppNavigator';
