import {registerPage} from '@/runtime/analytics';

export const targets = {
  DISPATCH: 'DISPATCH',
  PRINT: 'PRINT_LABEL',
  CANCEL: 'CANCEL_ORDER',
  ORDER_ITEM: 'ORDER_ITEM',
};

export default registerPage('Orders', 'OrdersData');
