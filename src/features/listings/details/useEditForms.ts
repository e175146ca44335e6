import {type ListingsScreens} from '@/routes';
import {useAreaStack} from '@/shell/navigation';
import {showToast} from '@/ui/overlays';
import {type ListingDetail} from './detail';
import {targets, tracker} from './targets';

/** The draft's form begins with the step at which the part of the catalogue is edited. */
const draftStep = (order: number) => ({3: 1, 4: 2})[order] ?? Math.max(order - 1, 0);

/** The ways to the forms that change the listing. They lead back here by themselves. */
export function useEditForms(listingID: string, {osn, skuId}: ListingDetail) {
  const {replace} = useAreaStack<ListingsScreens>();
  return {
    goToEditStock: () =>
      replace('EditListing', {
        formType: 'FULFILMENT',
        field: 'stock_price',
        listingID,
        isStock: true,
      }),
    goToEditPrice: (field = 'orvanta_selling_price') =>
      replace('EditListing', {formType: 'PRICING', field, listingID, isPrice: true}),
    goToEditPage(formType: string, field: string) {
      tracker.target(`${targets.BOTTOM_NAVIGATION}_Drawer_${formType}`).click();
      replace('EditListing', {formType, field, listingID});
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
