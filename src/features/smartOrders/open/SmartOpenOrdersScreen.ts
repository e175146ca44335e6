import {createListScreen} from '../list/createListScreen';

/** The server answers with orders or with picklists, as the filter wants it. */
export default createListScreen({
  title: 'Open',
  path: 'orders/smart/open',
  page: 'L4',
  filterTarget: 'OpenOrder_Filters',
});
