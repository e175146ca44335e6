import {type Area} from './area';

export type BuyerQuestionsScreens = {
  BuyerQnsList: object | undefined;
  BuyerQnsDetail: object | undefined;
};

/** What buyers ask before they buy. */
export const buyerQuestions: Area<BuyerQuestionsScreens> = {
  path: 'buyer-qns',
  screens: {
    BuyerQnsList: {title: 'Buyer Questions', path: 'BuyerQnsList'},
    BuyerQnsDetail: {title: 'Buyer Question', path: 'BuyerQnsDetail'},
  },
};
