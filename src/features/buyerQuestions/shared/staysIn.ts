import {type BuyerQnsStatus} from '@/kits/buyerQuestions';

/** Whether a question that is answered anew is still among those of its status. */
export const staysIn = (status: string): boolean =>
  (['IN_REVIEW', 'BOOKMARK'] satisfies BuyerQnsStatus[] as string[]).includes(status);
