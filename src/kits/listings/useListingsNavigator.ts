import {type ListingsScreens, type RootParams} from '@/routes';
import {useAppNavigator} from '@/shell/navigation';

/** The way from anywhere to the screens about listings. */
export function useListingsNavigator() {
  const [, {goToListings, goToPriceRecommendations, goToGrowth}] = useAppNavigator();
  const to =
    <Screen extends keyof ListingsScreens>(screen: Screen) =>
    (params?: ListingsScreens[Screen]) =>
      goToListings({screen, params} as RootParams['Listings']);
  const actions = {
    gotoListingsSummary: to('ListingsSummary'),
    gotoListingsList: to('ListingsList'),
    gotoListingsHomeSearch: to('ListingsHomeSearch'),
    gotoListingDetails: to('ListingDetails'),
    gotoEditListing: to('EditListing'),
    gotoSettlementCalculator: to('SettlementCalculator'),
    gotoSettlementCalculatorForm: to('SettlementCalculatorForm'),
    gotoCategorySearch: (params: ListingsScreens['CategorySearch'] = {mode: 'search'}) =>
      to('CategorySearch')(params),
    gotoSuperCategory: to('SuperCategory'),
    gotoCatalogIntroPage: () => to('CatalogIntro')(),
    gotoListingCreationVerticalSearch: to('ListingVerticalSearch'),
    gotoVerticalApproval: to('VerticalApproval'),
    gotoBrandApprovalCheck: to('BrandApprovalCheck'),
    gotoBrandApprovalForm: to('BrandApprovalForm'),
    gotoOSNSearch: to('OSNSearch'),
    gotoOSNDetails: to('OSNDetails'),
    gotoISBNScanner: to('ISBNScanner'),
    gotoStartSelling: to('StartSelling'),
    gotoDraftSubmitSuccess: () => to('DraftSubmitSuccess')(),
    gotoHSNRecommendations: to('HSNRecommendations'),
    gotoTaxRecommendations: () => to('TaxRecommendations')(),
    gotoCatalogDraft: to('Draft'),
    gotoDraftCreateSuccess: to('DraftCreateSuccess'),
    gotoProductRequestList: to('OffStoreListing'),
    gotoProductRequestSearchPage: () => to('ProductRequestSearch')(),
    goToEditImage: to('EditImage'),
    goToCustomerFeedbackInsightPage: to('CustomerFeedbackInsights'),
    goToPriceReco: (params?: object) => goToPriceRecommendations({screen: 'RecoList', params}),
    goToGrowth: (params?: object) => goToGrowth({screen: 'Zentiq', params}),
  };
  return [{}, actions] as const;
}
