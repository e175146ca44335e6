import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {pageOf} from '../../paging';
import {type Listing, listingsOf} from '../../shop/listings';
import {type Attribute, attributes, offerValues, valuesOf} from './attributes';
import {summaryOf} from './records';

interface Search {
  pageNo: number;
  pageSize: number;
  status: string;
  searchFilter?: Record<string, unknown>;
  sortBy?: 'ASC' | 'DESC';
  sortColumn?: string;
  searchText?: string;
}

const attributeWith = (id: string) => attributes.find(attribute => attribute.id === id);

export const listingsIn = ({shop}: SellerCall, status: string): Listing[] =>
  listingsOf(shop).filter(listing => listing.status === status);

/** A range, a list of which one will do, or one value; numbers may have become texts on the way. */
function matches(attribute: Attribute, listing: Listing, shop: Shop, wanted: unknown): boolean {
  const values = valuesOf(attribute, listing, shop);
  if (isRange(wanted)) {
    return values.some(value => Number(value) >= wanted.from && Number(value) <= wanted.to);
  }
  const texts = [wanted].flat().map(String);
  return values.some(value => texts.includes(String(value)));
}

const isRange = (wanted: unknown): wanted is {from: number; to: number} =>
  typeof wanted === 'object' && wanted !== null && 'from' in wanted;

function hasText({product, skuId}: Listing, text: string): boolean {
  const words = [product.title, product.brand, product.osn, skuId].join(' ').toLowerCase();
  return text
    .toLowerCase()
    .split(/\s+/)
    .every(word => words.includes(word));
}

export function findListings(call: SellerCall, search: Omit<Search, 'pageNo' | 'pageSize'>) {
  const {status, searchFilter = {}, sortBy, sortColumn = '', searchText = ''} = search;
  const filters = Object.entries(searchFilter).flatMap(([id, wanted]) => {
    const attribute = attributeWith(id);
    return attribute ? [{attribute, wanted}] : [];
  });
  const found = listingsIn(call, status).filter(
    listing =>
      hasText(listing, searchText) &&
      filters.every(({attribute, wanted}) => matches(attribute, listing, call.shop, wanted)),
  );
  const column = attributeWith(sortColumn);
  if (!column) return found;
  const direction = sortBy === 'ASC' ? 1 : -1;
  const place = (listing: Listing) => direction * Number(column.read(listing, call.shop));
  return found.sort((one, other) => place(one) - place(other));
}

export const search: Area = {
  sellerRoutes: {
    'POST /listings/search'(call: SellerCall<Search>) {
      const found = findListings(call, call.body);
      const {rows, hasMore} = pageOf(found, call.body.pageNo + 1, call.body.pageSize);
      return {data: rows.map(listing => summaryOf(listing, call)), total: found.length, hasMore};
    },

    'GET /listings/filter/:status': () => ({
      filter: attributes
        .filter(({type}) => type)
        .map(({id, name, type}) => ({dashboard_attributes: id, display_name: name, type})),
      sort: attributes
        .filter(({isSortable}) => isSortable)
        .map(({id, name}) => ({dashboard_attributes: id, display_name: name})),
    }),

    'GET /listings/filter/:status/:attribute'(call: SellerCall) {
      const {status, attribute: id} = call.params;
      const attribute = attributeWith(id);
      const values = attribute && offerValues(attribute, listingsIn(call, status), call.shop);
      return {search_filter_value: {[id]: values}};
    },

    'GET /listings/active/tabs': () => ({
      tabs: [
        {key: 'ALL_LISTINGS', name: 'All Listings'},
        {key: 'PRICE_RECOMMENDATION', name: 'Price Recommendations'},
        {key: 'STOCK_RECOMMENDATION', name: 'Stock Recommendations'},
        {key: 'MINOQ_RECOMMENDATION', name: 'Minimum Order Quantity'},
      ],
    }),
  },
};
