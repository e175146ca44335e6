/*
 * Shows a seller one catalogue product before he decides to sell it, and the other products of its
 * family. Both routes look the product up by the osn in the query, and productWith refuses an
 * unknown one. The summary adds what depends on the shop: whether it may sell the product and
 * whether it already does.
 */
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {listingsOf} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {type Product} from '../../shop/products/product';
import {rupees} from '../../texts';
import {eligibilityOf, isbnOf, products, productWith} from './products';

/**
 * The product itself is left out, so variants_count is the number of alternatives: a family of
 * three gives 2.
 */
const variantsOf = ({osn, family}: Product) =>
  products.filter(product => product.family === family && product.osn !== osn);

/**
 * Compares serial numbers rather than objects, and counts a listing whatever its status.
 */
const sells = (shop: Shop, {osn}: Product) =>
  listingsOf(shop).some(({product}) => product.osn === osn);

const briefly = (product: Product, origin: string) => ({
  osn: product.osn,
  brand: product.brand,
  vertical: product.vertical,
  product_title: {title: product.title},
  product_images: {title: 'Product Images', image_urls: [pictureAddress(product, origin)]},
});

/**
 * Drops rows whose value is undefined, zero or empty, so a product without a variant gets no
 * Variant row. The order of the keys is the order of the rows.
 */
const attributes = (rows: Record<string, string | number | undefined>) =>
  Object.entries(rows).flatMap(([key, value]) => (value ? [{key, value: String(value)}] : []));

/** A product of the catalogue, for a seller who thinks of selling it. */
export const details: Area = {
  sellerRoutes: {
    'GET /listings/summary'({shop, query, origin}: SellerCall) {
      const product = productWith(query.osn);
      // Products that are not known books have no ISBN, and product_identifiers is then null
      // instead of an empty table.
      const isbn = isbnOf(product);
      return {
        ...briefly(product, origin),
        product_identifiers: isbn ? {attributes: attributes({ISBN: isbn})} : null,
        mandatory_attributes: {
          title: 'Product Details',
          attributes: attributes({
            Brand: product.brand,
            Variant: product.variant,
            'Weight (kg)': product.kilograms,
          }),
        },
        stock_and_pricing: {
          title: 'Price and Tax',
          attributes: attributes({
            'Usual price': rupees(product.price),
            MRP: rupees(product.mrp),
            'HSN code': product.hsn,
          }),
        },
        variants_count: variantsOf(product).length,
        seller_eligibility: eligibilityOf(shop, product),
        already_selling: sells(shop, product),
      };
    },

    'GET /product/variants': ({query, origin}: SellerCall) => ({
      variation_products: variantsOf(productWith(query.osn)).map(product =>
        briefly(product, origin),
      ),
    }),
  },
};
