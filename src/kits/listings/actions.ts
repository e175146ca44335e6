import {counted} from '@/ui/format';

/** The names by which the server knows what can be done to listings. */
export type ListingAction = 'ARCHIVE' | 'DEACTIVATE' | 'ACTIVATE' | 'OPTIN' | 'OPTOUT';

/** `preposition` leads to the badge programme's name, where the action is about it. */
const verbs: Record<ListingAction, {verb: string; past: string; preposition?: string}> = {
  ARCHIVE: {verb: 'Archive', past: 'Archived'},
  DEACTIVATE: {verb: 'Deactivate', past: 'Deactivated'},
  ACTIVATE: {verb: 'Activate', past: 'Activated'},
  OPTIN: {verb: 'Opt-In', past: 'Opted-In', preposition: 'for'},
  OPTOUT: {verb: 'Opt-Out', past: 'Opted-Out', preposition: 'of'},
};

function wordsFor(action: ListingAction, programme: string) {
  const {verb, past, preposition} = verbs[action];
  return {verb, past, object: preposition ? ` ${preposition} ${programme} Program` : ''};
}

const listings = (count: number) => counted(count, 'listing');

export function BulkActionConfirmationMsg(
  action: ListingAction,
  count: number,
  programme: string,
): string {
  const {verb, object} = wordsFor(action, programme);
  const words = action === 'ACTIVATE' ? 'activate' : verb + object + (object && ' for');
  return `Are you sure you want to ${words} ${listings(count)} ?`;
}

export function BulkActionSuccessMsg(
  action: ListingAction,
  count: number,
  programme: string,
): string {
  const {past, object} = wordsFor(action, programme);
  const words = past + object + (object && ' for');
  return `Successfully ${words} ${listings(count)}. It may take upto 5 mins to reflect the changes`;
}

export function BulkActionFailureMsg(
  action: ListingAction,
  succeeded: number,
  failed: number,
  programme: string,
): string {
  const {verb, object} = wordsFor(action, programme);
  const text = `Failed to ${verb}${object} (${failed}/${failed + succeeded})`;
  return action === 'ACTIVATE' ? `${text} listings` : text;
}
