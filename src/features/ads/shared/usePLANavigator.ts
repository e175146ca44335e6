/*
 * Turns the table of action names into functions that each open one ads screen through goToPLA,
 * with the parameters typed per screen.
 */
import {type AdsScreens} from '@/routes';
import {useAppNavigator} from '@/shell/navigation';

/**
 * `as const` keeps the screen names literal, so the types below can look up their parameters, and
 * `satisfies` rejects a name that AdsScreens lacks.
 */
const routes = {
  gotoCampaignList: 'PLACampaignList',
  gotoCampaignSearch: 'PLACampaignSearch',
  gotoCampaignDetails: 'PLACampaignDetails',
  gotoAdGroupDetails: 'PLAAdGroupDetails',
  gotoAdGroupListingDetails: 'PLAAdGroupListingDetails',
  gotoWalletDetails: 'PLAWalletDetails',
  gotoWalletTopupPG: 'PLAWalletTopupPG',
  gotoWalletTransactionDetails: 'PLATransactionDetails',
  gotoWalletCampaignSpendDetails: 'PLACampaignSpendDetails',
  gotoSelectListings: 'PLASelectListings',
  gotoReviewSelectedListings: 'PLAReviewSelectedListings',
  gotoCreateCampaign: 'PLACreateCampaign',
  gotoEditAdGroup: 'PLAEditAdGroup',
} as const satisfies Record<string, keyof AdsScreens>;

type Routes = typeof routes;

/**
 * Parameters may be left out only where the screen's own type admits undefined.
 */
type PLANavigator = {
  [Action in keyof Routes]: undefined extends AdsScreens[Routes[Action]]
    ? (params?: AdsScreens[Routes[Action]]) => void
    : (params: AdsScreens[Routes[Action]]) => void;
};

/** The way to every screen of the ads. */
export function usePLANavigator() {
  // The functions are built anew at each call of the hook, so their identity is not stable.
  const [, {goToPLA}] = useAppNavigator();
  return Object.fromEntries(
    Object.entries(routes).map(([action, screen]) => [
      action,
      (params?: object) => goToPLA({screen, params} as Parameters<typeof goToPLA>[0]),
    ]),
  ) as PLANavigator;
}
