import {DrawerActions, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {useNavigationState} from '@/runtime/remote';
import {ChevronLeft} from '../icons/glyphs';
import {CustomBackButton} from './CustomBackButton';

export type ScreenNavigation = Pick<
  NavigationProp<ParamListBase>,
  'canGoBack' | 'goBack' | 'dispatch'
>;

export function goBackOrOpenDrawer(navigation: ScreenNavigation) {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.dispatch(DrawerActions.openDrawer());
}

/** The back icon of the current look. */
export function useBackIcon() {
  const {isEnabled: hasBottomTabs} = useNavigationState();
  return hasBottomTabs ? CustomBackButton : ChevronLeft;
}
