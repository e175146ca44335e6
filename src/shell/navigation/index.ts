export {focusedRoute} from './focusedRoute';
export {resetNavigation} from './resetNavigation';
export {type OrdersView, TabProvider, useTabContext} from './TabProvider';
export {useAppNavigator} from './useAppNavigator';
