import {listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';
import {type ProductListType, type QCStatus} from '../shared/requests';

export type Marketplace = 'ORVANTA' | 'KINNABO';

/** A draft as it is seen from the outside: what the seller wants listed or changed. */
export interface ProductRequest extends Optional<{
  status: QCStatus | (string & {});
  statusDisplayText: string;
  title: string;
  imageUrl: string;
  vertical: string;
  brand: string;
  skuId: string;
  variantsDetails: {variant_count?: number | null};
  /** In milliseconds, maybe as a text. */
  createdOn: string | number;
  lastModified: string | number;
  marketplace: Marketplace | (string & {});
  /** Once it has passed the quality check. */
  osn: string;
}> {
  /** The draft's id. */
  key: string;
}

export interface ProductRequestParams {
  requestType: ProductListType;
  marketplace: Marketplace;
  sort_attribute: string;
  sort_by: 'ASC' | 'DESC';
  sku_id?: string;
  /** By attribute: the values of which one will do. */
  [filter: string]: unknown;
}

type ProductRequestPage = Optional<{data: ProductRequest[]; total: number; hasMore: boolean}>;

export const fetchProductRequests = (
  page: number,
  {requestType, marketplace, ...search}: ProductRequestParams,
) =>
  MakeRequest<ProductRequestPage>({
    method: 'post',
    changes: 'nothing',
    path: '/listings/product-requests/search',
    params: {requestType, marketplace},
    body: {page_no: page - 1, page_size: 10, ...search},
  });

export const concatenator = listMapConcatenator({
  getList: (page: ProductRequestPage) => page.data,
  getItemId: ({key}: ProductRequest) => key,
  getTotal: page => page.total,
  hasMore: page => page.hasMore,
});
