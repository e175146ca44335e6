import {type ParamListBase, useNavigation} from '@react-navigation/native';
import {type NativeStackNavigationProp} from '@react-navigation/native-stack';

/**
 * The steps inside an area that `goTo...` doesn't know: `replace`, `push`, `popTo`. They put parameters
 * into the route as they are, so what can call something goes by `goTo...` alone.
 *
 *     const stack = useAreaStack<ListingsScreens>();
 *     stack.replace('ListingDetails', {listingID});
 */
export const useAreaStack = <Screens extends ParamListBase>() =>
  useNavigation<NativeStackNavigationProp<Screens>>();
