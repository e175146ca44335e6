import {type Area} from './area';

export type GrowthPlansScreens = {
  PlansPage:
    | {
        category?: string;
        plan_type?: string;
        /** Where the seller comes from. */
        touch_point?: string;
        /** Of a payment that has been made. */
        clientRefId?: string;
      }
    | undefined;
  PaymentRedirectionPage:
    | {
        planCategory?: string;
        planId?: string | number;
        touch_point?: string;
        utm_source?: string;
      }
    | undefined;
};

/** Paid help to grow. */
export const growthPlans: Area<GrowthPlansScreens> = {
  shows: ['growthPlans'],
  path: 'growth-plans',
  screens: {
    PlansPage: {
      title: 'Growth Plans',
      path: '',
      load: () => import('@/features/dashboardPages/DashboardScreen'),
    },
    PaymentRedirectionPage: {
      title: 'Payment',
      path: 'payment-redirection',
      load: () => import('@/features/dashboardPages/GrowthPlanPayment'),
    },
  },
};
