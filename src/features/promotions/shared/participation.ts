import {type Offer} from './requests.types';

export interface Participation extends Partial<
  Pick<Offer, 'offerStatus' | 'participationStatus' | 'managedListing'>
> {
  isReOptinEligible?: boolean | null;
  forbiddenActions?: readonly string[] | null;
  /** Where it is not told there are some. */
  listingCount?: number | null;
}

export type Step = 'optIn' | 'reOptIn' | 'optOut';

/** What the file with the offer's listings may be doing while the seller leaves. */
const quietUpdates = ['UPDATED', 'NOT_UPDATED', 'IN_PROCESS'];

/** The step that the seller can take in an offer now, if any. */
export function nextStep(offer: Participation, isOptInOn: boolean): Step | undefined {
  const {offerStatus, participationStatus, managedListing, listingCount} = offer;
  if (offerStatus === 'DISABLED' || offerStatus === 'EXPIRED') return undefined;
  const {updateStatus, validateStatus} = managedListing?.fileStatus ?? {};

  if (participationStatus === 'OPTED_IN') {
    const isForbidden = offer.forbiddenActions?.includes('OPT_OUT') ?? false;
    const isQuiet = !managedListing || quietUpdates.includes(updateStatus ?? '');
    return !isForbidden && isQuiet ? 'optOut' : undefined;
  }
  if (listingCount === 0) return undefined;
  if (participationStatus === 'OPTED_OUT') return offer.isReOptinEligible ? 'reOptIn' : undefined;
  const canJoin = isOptInOn && validateStatus !== 'IN_PROGRESS';
  return participationStatus === 'NOT_OPTED' && canJoin ? 'optIn' : undefined;
}
