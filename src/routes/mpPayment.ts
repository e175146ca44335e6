import {type Area} from './area';

export type MpPaymentScreens = {
  MpPaymentWeb:
    | {
        clientRefId: string;
        /** The root route to go on to. Without it the seller returns to the screen that asked. */
        navigateBackUrl?: string;
        /** Hears of the payment's result there. */
        onAction?: (result: object) => void;
        /** The way out when the page does not load. */
        fetchErrorText?: string;
      }
    | undefined;
};

/** Where sellers pay the marketplace. No link leads there. */
export const mpPayment: Area<MpPaymentScreens> = {
  shows: ['growthPlans'],
  screens: {
    MpPaymentWeb: {
      title: 'Payment',
      load: () => import('@/features/growth/payment/MpPaymentScreen'),
    },
  },
};
