import {type TabRoute} from '@/ui/tabs';
import {type ProductListType} from '../shared/requests';

export const requestTabs: (TabRoute & {key: ProductListType})[] = [
  {key: 'CREATE', title: 'Product Create Request'},
  {key: 'EDIT', title: 'Product Edit Request'},
];
