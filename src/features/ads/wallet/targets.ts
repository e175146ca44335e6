import {registerPage} from '@/runtime/analytics';

export const targets = {
  AddMoney: 'AddMoney',
  TransactionHistoryCard: 'TransactionHistoryCard',
  CampaignSpendsCard: 'CampaignSpendsCard',
  TopupFromCODBalance: 'TopupFromCODBalance',
  TopupViaNetbanking: 'TopupViaNetbanking',
};

export const tracker = registerPage('PLA', 'WalletDetails');
export const topUpDetailsTracker = registerPage('PLA', 'TransactionHistoryDetails');
export const spendDetailsTracker = registerPage('PLA', 'CampaignSpendDetails');
