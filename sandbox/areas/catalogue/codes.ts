/*
 * Suggests tax codes for a product that a seller is about to list. The HSN suggestions derive from
 * a catalogue product, while the GST rates are a fixed list.
 */
import {type Area, type SellerCall} from '../../area';
import {listingsOf} from '../../shop/listings';
import {products, productWith, verticalName} from './products';

/** The codes by which goods are taxed. */
export const codes: Area = {
  sellerRoutes: {
    'GET /listings/hsn/recommendations'({shop, query}: SellerCall) {
      const {listing_id, product_id, vertical} = query;
      // The listing wins over product_id, and an unknown listing falls through to it. An unknown
      // product_id is refused by productWith, but an unknown vertical just gives an empty list.
      const listing = listingsOf(shop).find(({id}) => id === listing_id);
      const product =
        listing?.product ??
        (product_id
          ? productWith(product_id)
          : products.find(known => known.vertical === vertical));
      if (!product) return {recommendations: []};
      // The second suggestion keeps the first four digits: 12345678 is followed by 12349000.
      const {hsn} = product;
      const name = verticalName(product.vertical);
      return {
        recommendations: [
          {hsn_code: Number(hsn), description: `${name} and the like`},
          {
            hsn_code: Number(`${hsn.slice(0, 4)}9000`),
            description: `Others of the kind of ${name}`,
          },
        ],
      };
    },

    'GET /user/taxcode/recommendations': () => ({
      taxCodes: [
        {tag_id: 'GST_0', description: 'Books, fresh food and what else is free of tax'},
        {tag_id: 'GST_5', description: 'Food in packets, clothing up to ₹1,000, medicines'},
        {tag_id: 'GST_12', description: 'Clothing above ₹1,000, pressure cookers'},
        {tag_id: 'GST_18', description: 'Electronics and most other goods'},
      ],
    }),
  },
};
