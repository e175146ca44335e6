import {registerPage} from '@/runtime/analytics';

/** The page of a tab of recommendations beside the listings. */
export const recoListPageTracker = (tabKey: string) => registerPage('Listings', `L1_${tabKey}`);

export const minOQTargets = {
  update_minoq: 'Update_MinOQ',
  accept_minoq: 'Accept_MinOQ',
  success_minoq: 'Sucessfully_Accepted_MinOQ',
  failed_minoq: 'Failed_To_Accept_MinOQ',
} as const;
