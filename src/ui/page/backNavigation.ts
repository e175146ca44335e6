import {DrawerActions, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {useNavigationState} from '@/runtime/remote';
import {ChevronLeft} from '../icons/glyphs';
import {CustomBackButton} from './CustomBackButton';

export function goBackOrOpenDrawer(navigation: NavigationProp<ParamListBase>) {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.dispatch(DrawerActions.openDrawer());
}

/** The back icon of the current look. */
export function useBackIcon() {
  const {isEnabled: hasBottomTabs} = useNavigationState();
  return hasBottomTabs ? CustomBackButton : ChevronLeft;
}
