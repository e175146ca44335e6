export {CustomBackButton} from './CustomBackButton';
export {FocusAwareStatusBar} from './FocusAwareStatusBar';
export {Page} from './Page';
export {PageContext} from './PageContext';
export {NavbarHeight} from './PageNavbar';
export {SafeArea, UnifiedSafeArea} from './SafeArea';
export {useBackHandler} from './useBackHandler';
