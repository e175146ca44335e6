import {getLabelBasedOnDCS, type ListingAction} from '@/kits/listings';

type Rated = ListingAction | 'RECOMMENDATION_APPLY';

const experience = (what: string) => `How would you rate the new experience of ${what}?`;

/** About archiving the question is only how the seller likes it. */
const questions: Record<Rated, (programme: string) => string> = {
  RECOMMENDATION_APPLY: () => experience('applying recommendations'),
  OPTIN: programme => experience(`adding products into ${programme}`),
  OPTOUT: programme => experience(`removing products into ${programme}`),
  DEACTIVATE: () => experience('inactivating Listing'),
  ACTIVATE: () => experience('activating Listing'),
  ARCHIVE: () => '',
};

/** Actions of one name are counted together. */
const countedAs: Partial<Record<Rated, string>> = {
  RECOMMENDATION_APPLY: 'RECOMMENDATION_APPLY',
  OPTIN: 'LOYVIA_SURELANE_ACTION',
  OPTOUT: 'LOYVIA_SURELANE_ACTION',
};

export const ratingAbout = (action: Rated, isNewLoyvia?: boolean) => ({
  action: `LISTINGS_ACTION_${countedAs[action] ?? 'UNKNOWN'}`,
  message: questions[action](getLabelBasedOnDCS(isNewLoyvia)),
});
