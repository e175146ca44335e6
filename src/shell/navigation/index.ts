export {focusedRoute} from './focusedRoute';
export {resetNavigation} from './resetNavigation';
export {useAppNavigator} from './useAppNavigator';
