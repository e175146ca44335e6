import {
  type ListingAction,
  type ListingRecord,
  type ListingStatus,
  useProgramme,
} from '@/kits/listings';
import {useUserService} from '@/runtime/session';
import {type SellerProfile} from '@/runtime/stores';

interface BulkAction {
  value: ListingAction;
  label: string;
}

const archive: BulkAction = {value: 'ARCHIVE', label: 'Archive Listings'};
const deactivate: BulkAction = {value: 'DEACTIVATE', label: 'Deactivate Listings'};

/** What can be done to many listings at once. Where a status is missing, nothing can. */
const StatusActions: Readonly<Partial<Record<ListingStatus, BulkAction[]>>> = {
  ACTIVE: [archive, deactivate],
  READY_FOR_ACTIVATION: [archive],
  INACTIVATED_BY_ORVANTA: [archive],
  INACTIVE: [archive],
};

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
  programme: string,
): (BulkAction & {disabled: boolean})[] {
  const programmeActions: BulkAction[] = [
    {value: 'OPTIN', label: `Add to ${programme}`},
    {value: 'OPTOUT', label: `Remove from ${programme}`},
  ];
  const actions = [
    ...(StatusActions[status as ListingStatus] ?? []),
    ...(isSellerSurelaneEligible(seller) ? programmeActions : []),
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
  return getBulkActionsMenu(status, userData, chosen, useProgramme());
}
