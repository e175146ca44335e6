import {counted} from '@/ui/format';
import {getLabelBasedOnDCS, type ListingStatus} from './status';

/** The names by which the server knows what can be done to listings. */
export type ListingAction = 'ARCHIVE' | 'DEACTIVATE' | 'ACTIVATE' | 'OPTIN' | 'OPTOUT';

export interface BulkAction {
  value: ListingAction;
  label: string;
}

/** The programme has two names; which of them a seller reads is up to `enableNewLoyvia`. */
export const BulkActions = {
  Archive: {value: 'ARCHIVE', label: 'Archive Listings'},
  Deactivate: {value: 'DEACTIVATE', label: 'Deactivate Listings'},
  Activate: {value: 'ACTIVATE', label: 'Activate Listings'},
  OptInSurelane: {value: 'OPTIN', label: 'Add to Surelane'},
  OptOutSurelane: {value: 'OPTOUT', label: 'Remove from Surelane'},
  OptInLoyvia: {value: 'OPTIN', label: 'Add to Loyvia'},
  OptOutLoyvia: {value: 'OPTOUT', label: 'Remove from Loyvia'},
} as const satisfies Record<string, BulkAction>;

const {Archive, Deactivate} = BulkActions;

/** What can be done to many listings at once. Where a status is missing, nothing can. */
export const StatusActions: Readonly<Partial<Record<ListingStatus, readonly BulkAction[]>>> = {
  ACTIVE: [Archive, Deactivate],
  READY_FOR_ACTIVATION: [Archive],
  INACTIVATED_BY_ORVANTA: [Archive],
  INACTIVE: [Archive],
};

/** `programme` is the word before the programme's name, where the action is about it. */
const verbs: Record<ListingAction, {verb: string; past: string; programme?: string}> = {
  ARCHIVE: {verb: 'Archive', past: 'Archived'},
  DEACTIVATE: {verb: 'Deactivate', past: 'Deactivated'},
  ACTIVATE: {verb: 'Activate', past: 'Activated'},
  OPTIN: {verb: 'Opt-In', past: 'Opted-In', programme: 'for'},
  OPTOUT: {verb: 'Opt-Out', past: 'Opted-Out', programme: 'of'},
};

function wordsFor(action: ListingAction, isNewLoyvia?: boolean) {
  const {verb, past, programme} = verbs[action];
  const label = getLabelBasedOnDCS(isNewLoyvia);
  return {verb, past, object: programme ? ` ${programme} ${label} Program` : ''};
}

const listings = (count: number) => counted(count, 'listing');

export function BulkActionConfirmationMsg(
  action: ListingAction,
  count: number,
  isNewLoyvia?: boolean,
): string {
  const {verb, object} = wordsFor(action, isNewLoyvia);
  const words = action === 'ACTIVATE' ? 'activate' : verb + object + (object && ' for');
  return `Are you sure you want to ${words} ${listings(count)} ?`;
}

export function BulkActionSuccessMsg(
  action: ListingAction,
  count: number,
  isNewLoyvia?: boolean,
): string {
  const {past, object} = wordsFor(action, isNewLoyvia);
  const words = past + object + (object && ' for');
  return `Successfully ${words} ${listings(count)}. It may take upto 5 mins to reflect the changes`;
}

export function BulkActionFailureMsg(
  action: ListingAction,
  succeeded: number,
  failed: number,
  isNewLoyvia?: boolean,
): string {
  const {verb, object} = wordsFor(action, isNewLoyvia);
  const text = `Failed to ${verb}${object} (${failed}/${failed + succeeded})`;
  return action === 'ACTIVATE' ? `${text} listings` : text;
}
