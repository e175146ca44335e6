import {createListScreen} from '../list/createListScreen';

export default createListScreen({
  title: 'Urgent Pending',
  path: 'orders/smart/urgentpending',
  page: 'L3',
  filterTarget: 'UrgentPendingOrders_Filters',
});
