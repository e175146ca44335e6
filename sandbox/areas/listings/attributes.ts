import {type Shop} from '../../market';
import {categories} from '../../shop/categories';
import {type Listing, stockOf} from '../../shop/listings';
import {placesOf} from '../../shop/places';
import {recommendationsFor} from '../insights/records';

type Value = string | number | boolean;

/** Something that listings can be filtered by, or sorted. */
export interface Attribute {
  id: string;
  name: string;
  /** How the app lets the seller choose; missing: only sorting goes by it. */
  type?: 'DROPDOWN' | 'TREE' | 'RANGE' | 'PROC_RANGE' | 'BOOLEAN';
  isSortable?: boolean;
  /** What a listing has of it; a list means that any of them will do. */
  read: (listing: Listing, shop: Shop) => Value | Value[];
  /** What the seller reads in place of the value. */
  label?: (value: Value, shop: Shop) => string;
}

const tiers: Record<Listing['tier'], Value> = {
  surelane: true,
  debadged: false,
  eligible: 'eligible',
  none: 'none',
};

const recommendationNames: Record<string, string> = {PRICING: 'Price', STOCK: 'Stock'};

export const attributes: Attribute[] = [
  {id: 'vertical', name: 'Category', type: 'TREE', read: ({product}) => product.vertical},
  {id: 'brand', name: 'Brand', type: 'DROPDOWN', read: ({product}) => product.brand},
  {id: 'ssp', name: 'Selling Price', type: 'RANGE', isSortable: true, read: ({price}) => price},
  {id: 'actual_stock_size', name: 'Stock', type: 'RANGE', isSortable: true, read: stockOf},
  {id: 'listing_tier', name: 'Quality Programme', type: 'BOOLEAN', read: ({tier}) => tiers[tier]},
  {
    id: 'recommendation_type',
    name: 'Recommendations',
    type: 'DROPDOWN',
    read: (listing, shop) => recommendationsFor(shop, listing).map(({type}) => type),
    label: type => recommendationNames[String(type)],
  },
  {id: 'lqs_grade', name: 'Listing Quality', type: 'DROPDOWN', read: ({quality}) => quality},
  {id: 'service_profile', name: 'Fulfilment', type: 'DROPDOWN', read: ({fulfilment}) => fulfilment},
  {
    id: 'location_id',
    name: 'In Stock At',
    type: 'DROPDOWN',
    read: ({stock}) => Object.keys(stock).filter(place => stock[place] > 0),
    label: (place, shop) => placesOf(shop).find(({id}) => id === place)?.name ?? String(place),
  },
  {
    id: 'procurement_sla',
    name: 'Time To Pack',
    type: 'PROC_RANGE',
    read: ({hoursToPack}) => hoursToPack * 3600,
  },
  {
    id: 'shipping_days',
    name: 'Shipping Days',
    type: 'RANGE',
    read: ({hoursToPack}) => hoursToPack / 24 + 2,
  },
  {id: 'mrp', name: 'MRP', type: 'RANGE', read: ({mrp}) => mrp},
  {
    id: 'gst',
    name: 'Tax Rate',
    type: 'DROPDOWN',
    read: ({product}) => product.gst,
    label: percent => `${percent}%`,
  },
  {
    id: 'minoq_recommendation',
    name: 'Minimum Order',
    read: ({minimumOrderAdvice}) => !!minimumOrderAdvice,
  },
  {
    id: 'last_modified',
    name: 'Last Changed',
    isSortable: true,
    read: ({changedAt}) => changedAt.valueOf(),
  },
];

export const valuesOf = (attribute: Attribute, listing: Listing, shop: Shop): Value[] =>
  [attribute.read(listing, shop)].flat();

/** The values that the listings have, in the shape that the attribute's type goes by. */
export function offerValues(attribute: Attribute, listings: Listing[], shop: Shop): unknown {
  const found = [...new Set(listings.flatMap(listing => valuesOf(attribute, listing, shop)))];
  switch (attribute.type) {
    case 'TREE':
      return treeOf(found);
    case 'RANGE':
    case 'PROC_RANGE':
      return {from: Math.min(0, ...found.map(Number)), to: Math.max(0, ...found.map(Number))};
    case 'BOOLEAN':
      return found;
    default:
      return found
        .sort()
        .map(id => ({id: String(id), display_name: attribute.label?.(id, shop) ?? String(id)}));
  }
}

function treeOf(verticals: Value[]) {
  const tree: Record<string, {vertical_group: Record<string, object[]>}> = {};
  for (const {superCategory, category, verticals: all} of categories) {
    const found = all.filter(vertical => verticals.includes(vertical));
    if (found.length === 0) continue;
    tree[superCategory] ??= {vertical_group: {}};
    tree[superCategory].vertical_group[category] = found.map(id => ({
      id,
      display_name: capitalised(id),
    }));
  }
  return tree;
}

const capitalised = (id: string) =>
  id.replaceAll('_', ' ').replace(/\b[a-z]/g, letter => letter.toUpperCase());
