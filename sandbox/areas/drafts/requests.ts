import {staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {type Draft, draftsOf} from '../../shop/drafts';
import {verticalName} from '../catalogue/products';

type Search = {
  page_no: number;
  page_size: number;
  sort_attribute: string;
  sort_by: 'ASC' | 'DESC';
  sku_id?: string;
} & Record<string, unknown>;

const states: Record<Draft['state'], string> = {
  DRAFT: 'Draft',
  QC_IN_PROGRESS: 'QC in progress',
  QC_FAILED: 'QC failed',
  QC_PASSED: 'QC passed',
  ERRORED: 'Error',
};

const filters = [
  {id: 'draft_state', name: 'Status', read: ({state}: Draft): string => state},
  {id: 'vertical', name: 'Category', read: ({vertical}: Draft) => vertical},
  {id: 'brand', name: 'Brand', read: ({brand}: Draft) => brand},
];

const sorts: Record<string, {name: string; read: (draft: Draft) => number}> = {
  lastModified: {name: 'Last changed', read: ({changedAt}) => changedAt.valueOf()},
  createdOn: {name: 'Created', read: ({createdAt}) => createdAt.valueOf()},
};

const textOf = ({answers}: Draft, key: string) => answers[key]?.[0]?.value as string | undefined;

function summaryOf(draft: Draft, origin: string) {
  const {id, state, vertical, brand, osn, marketplace, images, createdAt, changedAt} = draft;
  const [image] = Object.values(images);
  return {
    key: id,
    status: state,
    statusDisplayText: states[state],
    title: textOf(draft, 'product_name'),
    imageUrl:
      image?.startsWith('http') || !image ? image : `${staticHost(origin)}/images/${image}.png`,
    vertical,
    brand,
    skuId: textOf(draft, 'sku_id'),
    createdOn: String(createdAt.valueOf()),
    lastModified: String(changedAt.valueOf()),
    marketplace,
    osn: state === 'QC_PASSED' ? osn : undefined,
  };
}

/** What the seller has asked the marketplace to list or to change. */
export const requests: Area = {
  sellerRoutes: {
    'POST /listings/product-requests/search'({shop, query, body, origin}: SellerCall<Search>) {
      const {page_no, page_size, sku_id, sort_attribute, sort_by} = body;
      const isWanted = (draft: Draft) =>
        draft.requestType === query.requestType &&
        draft.marketplace === query.marketplace &&
        (!sku_id || textOf(draft, 'sku_id')?.toLowerCase().includes(sku_id.toLowerCase())) &&
        filters.every(({id, read}) => !body[id] || (body[id] as string[]).includes(read(draft)));
      const {read} = sorts[sort_attribute] ?? sorts.lastModified;
      const direction = sort_by === 'ASC' ? 1 : -1;
      const found = draftsOf(shop)
        .filter(isWanted)
        .sort((one, other) => direction * (read(one) - read(other)));
      const {rows, hasMore} = pageOf(found, page_no + 1, page_size);
      return {data: rows.map(draft => summaryOf(draft, origin)), total: found.length, hasMore};
    },

    'GET /listings/filter/OFF_STORE': () => ({
      filter: filters.map(({id, name}) => ({
        dashboard_attributes: id,
        display_name: name,
        column_type: 'DROPDOWN',
      })),
      sort: Object.entries(sorts).map(([id, {name}]) => ({
        dashboard_attributes: id,
        display_name: name,
      })),
    }),

    'GET /listings/filter/OFF_STORE/:attribute'({shop, params}: SellerCall) {
      const {id = '', read} = filters.find(({id}) => id === params.attribute) ?? {};
      const found = id === 'draft_state' ? Object.keys(states) : draftsOf(shop).map(read!).sort();
      const names: Record<string, (value: string) => string> = {
        draft_state: state => states[state as Draft['state']],
        vertical: verticalName,
      };
      const values = [...new Set(found)].map(value => ({
        id: value,
        display_name: names[id]?.(value) ?? value,
      }));
      return {search_filter_value: {[id]: values}};
    },
  },
};
