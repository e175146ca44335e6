import {useNavigation} from '@react-navigation/native';
import {type NativeStackNavigationProp} from '@react-navigation/native-stack';
import {NEW_LISTING} from '@/kits/addListing';
import {type FromLink, type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {BeginningDraft} from './BeginningDraft';
import {DraftForm} from './DraftForm';
import {tracker} from './targets';

/**
 * The way of a product, or of a change to it, to the quality check. Once there is a draft its id stands
 * among the parameters: no second one is made when the form can't be loaded, or the page is.
 */
function Draft({route}: ScreenProps<FromLink<ListingsScreens['Draft']>>) {
  const navigation = useNavigation<NativeStackNavigationProp<ListingsScreens, 'Draft'>>();
  const {mode: wish, initialActiveIndex = 0, id, ...visit} = route.params ?? {};
  const mode = wish === 'CREATE' || wish === 'EDIT_OSN' ? wish : 'EDIT';
  const title = mode === 'EDIT_OSN' ? 'Edit Your Listing' : NEW_LISTING;
  if (id) {
    const step = Number(initialActiveIndex);
    return (
      <DraftForm key={id} title={title} mode={mode} id={id} initialActiveIndex={step} {...visit} />
    );
  }
  const {vertical, brand, osn, skuID, context} = visit;
  return (
    <BeginningDraft
      title={title}
      mode={mode}
      product={{vertical, brand, osn, skuID, context}}
      onBegun={begun => navigation.setParams({id: begun})}
    />
  );
}

export default withScreenTracking(Draft, tracker);
