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
