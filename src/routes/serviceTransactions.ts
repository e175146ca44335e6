import {type Area} from './area';

export type ServiceTransactionsScreens = {ServiceTransactions: undefined};

/** What the seller has paid for the marketplace's services. */
export const serviceTransactions: Area<ServiceTransactionsScreens> = {
  shows: ['growthPlans'],
  screens: {
    ServiceTransactions: {
      title: 'Service Transactions',
      load: () => import('@/features/growth/serviceTransactions/ServiceTransactionsScreen'),
    },
  },
};
