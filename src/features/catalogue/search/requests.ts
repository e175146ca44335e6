import {listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';

/** A vertical in which products were found. */
interface FoundVertical extends Optional<{
  vertical_display_name: string;
  /** Where it stands among the categories. */
  vertical_path: string;
  image_url: string;
}> {
  vertical: string;
}

/** The marketplace's categories, to narrow a search by. */
export type VerticalTree = {
  super_category_name: string;
  categories?:
    | {
        category_name: string;
        verticals?: {vertical: string; vertical_display_name: string}[] | null;
      }[]
    | null;
}[];

type VerticalsPage = Optional<{
  search_results: FoundVertical[];
  has_more: boolean;
  vertical_tree: VerticalTree;
}>;

const PAGE_SIZE = 10;

/** The server reads brands, serial numbers, barcodes and addresses of products. */
export const fetchVerticals = (
  pageNo: number,
  query: {search_term: string; verticals?: string[]},
) =>
  MakeRequest<VerticalsPage>({
    method: 'post',
    changes: 'nothing',
    path: '/verticals/search',
    body: {...query, batch_no: pageNo - 1, batch_size: PAGE_SIZE},
  });

export const concatenator = listMapConcatenator({
  getList: (page: VerticalsPage) => page.search_results,
  getItemId: ({vertical_path, vertical}: FoundVertical) => `${vertical_path}${vertical}`,
  getData: page => page.vertical_tree,
  hasMore: page => page.has_more,
});
