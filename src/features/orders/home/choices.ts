import {type OrdersQuery} from '../list/requests';

/** The tabs; each key is the status that its list asks for. */
export const orderTabs = [
  {title: 'UPCOMING', key: 'ON_HOLD'},
  {title: 'PENDING', key: 'PENDING'},
  {title: 'SHIP', key: 'SHIP'},
  {title: 'COMPLETED', key: 'ARCHIVE'},
];

/** The tab that a link or another screen asks for. */
export function tabNamed(name = 'PENDING'): string {
  const tab = orderTabs.find(({key}) => key === name.toUpperCase()) ?? orderTabs[0];
  return tab.key;
}

export interface SortChoice {
  label: string;
  target: string;
  sorting: Omit<OrdersQuery, 'status'>;
}

/** The first is in force until the seller, or a link, chooses. */
export const sortMenu: SortChoice[] = [
  {
    label: 'Order Date-Latest First',
    target: 'SORT_ORDER_LATEST',
    sorting: {sort_by: 'ORDER_DATE', sort_order: 'DESC'},
  },
  {
    label: 'Dispatch Date- Immediate First',
    target: 'SORT_DISPATCH_IMMIDIEATE',
    sorting: {sort_by: 'DISPATCH_BY_DATE', sort_order: 'ASC'},
  },
];

/** The order that a link asks for, by what it sorts by. */
export const sortingBy = (name?: string): SortChoice =>
  sortMenu.find(({sorting}) => sorting.sort_by === name) ?? sortMenu[0];
