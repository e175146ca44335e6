export {BackToList} from './BackToList';
export {focusedRoute} from './focusedRoute';
export {resetNavigation} from './resetNavigation';
export {type OrdersView, TabProvider, useTabContext} from './TabProvider';
export {withoutSlips, withSlips} from './functionsInParams';
export {useAppNavigator} from './useAppNavigator';
export {useAreaStack} from './useAreaStack';
export {useClose} from './useClose';
