import {registerPage} from '@/runtime/analytics';

export const targets = {
  DISPATCH: 'DISPATCH',
  PRINT: 'PRINT_LABEL',
  CANCEL: 'CANCEL_ORDER',
  ORDER_ITEM: 'ORDER_ITEM',
};

export const tracker = registerPage('Orders', 'OrdersData');
