import {DrawerActions, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {useHasBottomTabs} from '@/runtime/remote';
import {ChevronLeft} from '../icons/glyphs';
import {CustomBackButton} from './CustomBackButton';

export function goBackOrOpenDrawer(
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack' | 'dispatch'>,
) {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.dispatch(DrawerActions.openDrawer());
}

/** The back icon of the current look. */
export function useBackIcon() {
  const hasBottomTabs = useHasBottomTabs();
  return hasBottomTabs ? CustomBackButton : ChevronLeft;
}
