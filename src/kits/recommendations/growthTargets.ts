import {registerPage} from '@/runtime/analytics';

/** The page of the growth centre, which hears of its lists unless they stand elsewhere. */
export const zentiqTargets = registerPage('Growth', 'Zentiq');

/** Of a card: they follow the list's tag. */
export const stockTargets = {
  ignore: 'Ignore',
  updateStock: 'Update_Stock',
  accept: 'Accept',
  failed: 'failed',
  success: 'success',
} as const;

/** The others that the growth centre's page hears of. */
export const growthTargets = {
  mainTabs: 'Recommendation tabs',
  /** These follow the list's tag, too. */
  addToSurelane: 'Add_To_Surelane',
  adsCard: 'PLA_CARD',
  adsReview: 'Review',
} as const;
