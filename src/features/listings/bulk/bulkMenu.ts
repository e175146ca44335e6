import {
  type BulkAction,
  BulkActions,
  type ListingRecord,
  type ListingStatus,
  StatusActions,
} from '@/kits/listings';
import {useDCSConfig} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {type SellerProfile} from '@/runtime/stores';

/** Only this programme's members can move listings into it and out of it. */
const isSellerSurelaneEligible = (seller: SellerProfile | null): boolean =>
  seller?.capabilities?.some(
    ({capability_id, capability_status}) =>
      capability_id === 'CAP_SELLER_SURELANE' && capability_status === 'ACTIVE',
  ) ?? false;

/** What the seller can do to the chosen listings, all at once. */
export function getBulkActionsMenu(
  status: string,
  seller: SellerProfile | null,
  chosen: ListingRecord[],
  isNewLoyvia = false,
): (BulkAction & {disabled: boolean})[] {
  const {OptInSurelane, OptOutSurelane, OptInLoyvia, OptOutLoyvia} = BulkActions;
  const programme = isNewLoyvia ? [OptInLoyvia, OptOutLoyvia] : [OptInSurelane, OptOutSurelane];
  const actions = [
    ...(StatusActions[status as ListingStatus] ?? []),
    ...(isSellerSurelaneEligible(seller) ? programme : []),
  ];
  const canAllJoin = chosen.every(({isSurelaneEligible}) => isSurelaneEligible);
  return actions.map(action => ({
    ...action,
    disabled: chosen.length === 0 || (action.value === 'OPTIN' && !canAllJoin),
  }));
}

/** The menu of the seller who is logged in. Where it is empty there is no use in choosing. */
export function useBulkMenu(status: string, chosen: ListingRecord[]) {
  const [{userData}] = useUserService();
  const {enableNewLoyvia} = useDCSConfig();
  return getBulkActionsMenu(status, userData, chosen, enableNewLoyvia);
}
