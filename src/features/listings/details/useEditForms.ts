import {type ListingsScreens} from '@/routes';
import {type RequestError} from '@/runtime/net';
import {useAppNavigator, useAreaStack} from '@/shell/navigation';
import {showToast} from '@/ui/overlays';
import {type ListingDetail} from './detail';
import {targets, tracker} from './targets';

/** The draft's form begins with the step at which the part of the catalogue is edited. */
const draftStep = (order: number) => ({3: 1, 4: 2})[order] ?? Math.max(order - 1, 0);

/** The ways to the forms that change the listing. */
export function useEditForms(listingID: string, {osn, skuId}: ListingDetail) {
  const {replace} = useAreaStack<ListingsScreens>();
  const [, {goToListings}] = useAppNavigator();
  const edit = (part: Omit<ListingsScreens['EditListing'], 'listingID'>) =>
    goToListings({screen: 'EditListing', params: {listingID, osn: osn ?? undefined, ...part}});
  return {
    goToEditStock: () => edit({formType: 'FULFILMENT', field: 'stock_price', isStock: true}),
    goToEditPrice: (field = 'orvanta_selling_price') =>
      edit({formType: 'PRICING', field, isPrice: true}),
    /** To what kept it from being activated. */
    goToMend: (error: RequestError) => edit({error}),
    goToEditPage(formType: string, field: string) {
      tracker.target(`${targets.BOTTOM_NAVIGATION}_Drawer_${formType}`).click();
      edit({formType, field});
    },
    goToEditCatalog(order: number) {
      if (!osn || !skuId) {
        return showToast('Something went wrong! Listing has missing details');
      }
      const initialActiveIndex = draftStep(order);
      replace('Draft', {mode: 'EDIT_OSN', osn, skuID: skuId, initialActiveIndex});
    },
  };
}
