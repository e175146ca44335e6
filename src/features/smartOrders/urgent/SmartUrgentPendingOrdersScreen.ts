import {createListScreen} from '../list/createListScreen';

export const SmartUrgentPendingOrdersScreen = createListScreen({
  title: 'Urgent Pending',
  path: 'orders/smart/urgentpending',
  page: 'L3',
  filterTarget: 'UrgentPendingOrders_Filters',
});
