import {apiPath, listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';

interface FoundProduct extends Optional<{
  title: string;
  sub_title: string;
  image_url: string;
  attributes: {key: string; value: string}[];
}> {
  osn: string;
}

type ProductsPage = Optional<{
  search_results: FoundProduct[];
  has_more: boolean;
  total_count: number;
}>;

export const fetchProducts = (
  pageNo: number,
  {vertical, search_term}: {vertical: string; search_term: string},
) =>
  MakeRequest<ProductsPage>({
    path: apiPath`/verticals/${vertical}/products/search`,
    params: {batch_no: pageNo, batch_size: 10, search_term},
  });

export const concatenator = listMapConcatenator({
  getList: (page: ProductsPage) => page.search_results,
  getItemId: ({osn}: FoundProduct) => osn,
  getTotal: page => page.total_count,
  hasMore: page => page.has_more,
});
