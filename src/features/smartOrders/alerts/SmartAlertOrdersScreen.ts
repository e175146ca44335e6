import {createListScreen} from '../list/createListScreen';

export default createListScreen({
  title: 'Alert Orders',
  path: 'orders/smart/alert',
  body: {sort_column: 'dispatch_by_date'},
  page: 'L5',
  filterTarget: 'AlertOrders_Filters',
});
