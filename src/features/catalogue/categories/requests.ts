import {MakeRequest, type Optional} from '@/runtime/net';

/** A kind of product: what sellers are approved for, and what a new listing begins with. */
export interface Vertical extends Optional<{vertical_name: string; vertical_display_name: string}> {
  id: string | number;
}

export interface Category {
  super_category_group: string;
  groups?: {group_name: string; verticals?: Vertical[] | null}[] | null;
}

export const fetchCategoryTree = (marketplace: string) =>
  MakeRequest<{category_tree?: Category[] | null}>({
    path: 'listings/category/tree',
    params: {marketplace},
  });

/** Those that the seller has listed products in; of some the server tells the id alone. */
export const fetchTopVerticals = (marketplace: string) =>
  MakeRequest<Optional<{label: string; vertical_info: Vertical[]}>>({
    path: 'listings/verticals/recent',
    params: {marketplace},
  });
