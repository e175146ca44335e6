import {registerPage} from '@/runtime/analytics';

/** Of an order's own page; its card reports there from the lists, too. */
export const targets = {
  Open_Support: 'Open_Support',
  Order_Item: 'Order_Item',
  Show_Full_Text: 'Three_Dot_Menu_Show_Full_Text',
  Hide_Full_Text: 'Three_Dot_Menu_Hide_Full_Text',
};

export const tracker = registerPage('SmartOrders', 'L1');
