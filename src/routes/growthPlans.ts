import {type Area} from './area';

export type GrowthPlansScreens = {
  PlansPage: object | undefined;
  PaymentRedirectionPage: object | undefined;
};

/** Paid help to grow. */
export const growthPlans: Area<GrowthPlansScreens> = {
  path: 'growth-plans',
  screens: {
    PlansPage: {title: 'Growth Plans', path: ''},
    PaymentRedirectionPage: {title: 'Payment', path: 'payment-redirection'},
  },
};
