import {CommonActions} from '@react-navigation/native';
import {navigationRef} from '@/runtime/links';
import {type ProductListType} from './requests';

/** Leaves the finished draft for the requests it is now among; the listings' home lies beneath them. */
export function showProductRequests(requestType: ProductListType, marketplace?: string): void {
  const routes = [
    {name: 'ListingsSummary', params: {tab: 'OFF_STORE'}},
    {
      name: 'OffStoreListing',
      params: {
        message: 'Listing sent to QC successfully',
        preSelectedFilters: JSON.stringify({requestType, marketplace}),
      },
    },
  ];
  const listings = {name: 'Listings', state: {index: 1, routes}};
  navigationRef.dispatch(CommonActions.reset({index: 0, routes: [listings]}));
}
