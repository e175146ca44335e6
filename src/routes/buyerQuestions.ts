import {type Area} from './area';

export type BuyerQuestionsScreens = {
  BuyerQnsList: undefined;
  /** From a link, all are texts. */
  BuyerQnsDetail:
    | {
        osn?: string;
        status?: string;
        /** The question to begin with. */
        questionId?: string;
        isPriority?: boolean | string;
        /** Where the seller came from, as the server calls it. */
        navigationVal?: string;
      }
    | undefined;
};

/** What buyers ask before they buy. */
export const buyerQuestions: Area<BuyerQuestionsScreens> = {
  shows: ['questions'],
  path: 'buyer-qns',
  screens: {
    BuyerQnsList: {
      title: 'Buyer Questions',
      path: 'BuyerQnsList',
      load: () => import('@/features/buyerQuestions/home/BuyerQnsListScreen'),
    },
    BuyerQnsDetail: {
      title: 'Buyer Question',
      path: 'BuyerQnsDetail',
      load: () => import('@/features/buyerQuestions/detail/BuyerQnsDetailScreen'),
    },
  },
};
