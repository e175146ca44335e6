import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {goBackOrOpenDrawer, useBackHandler} from '@/ui/page';

/** Back, for the phone's button and for the navbar's. */
export function useGoBack(): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const goBack = () => goBackOrOpenDrawer(navigation);
  useBackHandler(() => navigation.canGoBack() && goBack());
  return goBack;
}
