import {useDCSConfig} from '@/runtime/remote';

/** The server alone changes a status: the app asks for an action and learns the outcome. */
export const LISTING_STATUS = {
  ACTIVE: 'ACTIVE',
  INACTIVE: 'INACTIVE',
  ARCHIVED: 'ARCHIVED',
  BLOCKED: 'BLOCKED',
  READY_FOR_ACTIVATION: 'READY_FOR_ACTIVATION',
  INACTIVATED_BY_ORVANTA: 'INACTIVATED_BY_ORVANTA',
} as const;

export type ListingStatus = keyof typeof LISTING_STATUS;

/** What sellers read of a status. */
export const statusText: Readonly<Record<ListingStatus, string>> = {
  ACTIVE: 'Active',
  INACTIVE: 'Inactive',
  ARCHIVED: 'Archived',
  BLOCKED: 'Blocked',
  READY_FOR_ACTIVATION: 'Ready for Activation',
  INACTIVATED_BY_ORVANTA: 'Blocked',
};

export const isListingStatus = (status: string): status is ListingStatus =>
  Object.hasOwn(LISTING_STATUS, status);

/** Who keeps the stock and ships it, by the server's codes. */
export const fulfilmentText: Readonly<Record<string, string | undefined>> = {
  OFS: 'Orvanta',
  OFS_AND_OFS_LITE: 'Orvanta and Tallyo',
  NON_OFS: 'Seller',
  OFS_LITE: 'Tallyo',
  OFS_AND_NON_OFS: 'Orvanta and Seller Only',
};

export const getFulFilmentText = (code = ''): string => fulfilmentText[code] ?? code;

/** What the badge programme is called; the flag is `enableNewLoyvia`. */
export const getLabelBasedOnDCS = (isNewLoyvia = false): string =>
  isNewLoyvia ? 'Loyvia' : 'Surelane';

/** The name that the badge programme has for this seller. */
export const useProgramme = () => getLabelBasedOnDCS(useDCSConfig().enableNewLoyvia);
