/*
 * Finds products in two steps: first the verticals in which a search term occurs, then the
 * products inside one of them. Both routes filter the result of findProducts and cut a batch from
 * it with pageOf. The first one also sends the whole tree of verticals, whatever was found.
 */
import {type Area, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {categories} from '../../shop/categories';
import {pictureAddress} from '../../shop/pictures';
import {findProducts, isbnOf, pathOf, verticalName} from './products';

interface VerticalSearch {
  batch_no: number;
  batch_size: number;
  search_term: string;
  verticals?: string[];
}

const verticalTree = () =>
  [...new Set(categories.map(({superCategory}) => superCategory))].map(name => ({
    super_category_name: name,
    categories: categories
      .filter(({superCategory}) => superCategory === name)
      .map(({category, verticals}) => ({
        category_name: category,
        verticals: verticals.map(vertical => ({
          vertical,
          vertical_display_name: verticalName(vertical),
        })),
      })),
  }));

/** From a name to the vertical, and in it to the product. */
export const search: Area = {
  sellerRoutes: {
    'POST /verticals/search'({body, origin}: SellerCall<VerticalSearch>) {
      // Leaving verticals out means no restriction, while an empty list lets nothing through.
      const {batch_no, batch_size, search_term, verticals} = body;
      const found = findProducts(search_term).filter(
        ({vertical}) => !verticals || verticals.includes(vertical),
      );
      // A Map keeps the place of a key's first entry but the value of its last. Bottle A, pan B,
      // bottle C thus give C, then B: one row for each vertical, with the picture of the last
      // match.
      const first = [...new Map(found.map(product => [product.vertical, product])).values()];
      // batch_no 0 becomes page 1 for pageOf.
      const {rows, hasMore} = pageOf(first, batch_no + 1, batch_size);
      return {
        search_results: rows.map(product => ({
          vertical: product.vertical,
          vertical_display_name: verticalName(product.vertical),
          vertical_path: pathOf(product.vertical),
          image_url: pictureAddress(product, origin),
        })),
        has_more: hasMore,
        vertical_tree: verticalTree(),
      };
    },

    'GET /verticals/:vertical/products/search'({query, params, origin}: SellerCall) {
      // The words are matched first, then the vertical, which has to be equal and not just
      // similar.
      const found = findProducts(query.search_term ?? '').filter(
        ({vertical}) => vertical === params.vertical,
      );
      // batch_no goes to pageOf unchanged, so this route numbers its batches one higher than the
      // search for verticals. total_count covers all batches, and the ISBN row disappears for
      // products that have none.
      const {rows, hasMore} = pageOf(found, query.batch_no, query.batch_size);
      return {
        search_results: rows.map(product => ({
          osn: product.osn,
          title: product.title,
          sub_title: product.brand,
          image_url: pictureAddress(product, origin),
          attributes: [
            {key: 'OSN', value: product.osn},
            {key: 'ISBN', value: isbnOf(product)},
          ].filter(({value}) => value),
        })),
        has_more: hasMore,
        total_count: found.length,
      };
    },
  },
};
