/*
 * Sends the form for listing a catalogue product and turns the answers into a listing of the shop.
 * The form's keys are the names under which refuse and list look the answers up, so a renamed
 * field has to be renamed there too. On submission the answers become a plain record, refuse
 * checks it against the product and the shop's listings, and list adds the new listing.
 */
import dayjs from 'dayjs';
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {type Listing, listingsOf} from '../../shop/listings';
import {type Product} from '../../shop/products/product';
import {productWith} from './products';

/**
 * A whole number unless told otherwise: more is spread last, so sku_id and hsn can replace INT
 * with STRING.
 */
const number = (title: string, more: object = {}) => ({
  type: 'TEXTFIELD',
  data_type: 'INT',
  title,
  is_editable: true,
  ...more,
});

/**
 * Makes the handover time mandatory when the seller ships himself, that is, when service_profile
 * is NON_OFS.
 */
const shipsHimself = {
  depends_on: 'service_profile',
  dependency_type: 'MANDATORY',
  dependency_values: ['NON_OFS'],
};

/** What a new listing has to say beside what the catalogue knows. */
const fieldsFor = ({mrp, hsn}: Product) =>
  Object.entries({
    price: {type: 'LABEL', title: 'Price details'},
    mrp: number('MRP', {
      is_mandatory: true,
      qualifier_values: ['INR'],
      default_value: [{value: String(mrp), qualifier: 'INR'}],
    }),
    orvanta_selling_price: number('Your selling price', {
      is_mandatory: true,
      qualifier_values: ['INR'],
    }),
    stock: {type: 'LABEL', title: 'Inventory details'},
    sku_id: number('Your SKU', {data_type: 'STRING', is_mandatory: true}),
    stock_size: number('Stock', {is_mandatory: true, min_value: 0, max_value: 10000}),
    service_profile: {
      type: 'OPTIONS',
      title: 'Fulfilment by',
      is_mandatory: true,
      is_editable: true,
      allowed_values: {NON_OFS: 'Seller', OFS_LITE: 'Tallyo'},
    },
    sla: number('Hours until you hand it over', {
      description: 'Most sellers take 24 hours.',
      dependencies: [shipsHimself],
    }),
    tax: {type: 'LABEL', title: 'Tax details'},
    hsn: number('HSN', {
      data_type: 'STRING',
      is_mandatory: true,
      description: `Products like this one have ${hsn.slice(0, 4)}....`,
    }),
    tax_code: {
      type: 'OPTIONS',
      title: 'Tax code',
      is_mandatory: true,
      is_editable: true,
      allowed_values: {GST_0: 'GST 0 %', GST_5: 'GST 5 %', GST_12: 'GST 12 %', GST_18: 'GST 18 %'},
    },
  }).map(([key, field]) => ({key, server_data: {attribute: key}, ...field}));

interface Answers {
  attributes_response: {key: string; data: {value?: string}[]}[];
}

/** What the marketplace finds wrong that the phone can't know. */
function refuse(answers: Record<string, string>, {hsn, mrp}: Product, shop: Shop) {
  // A price equal to the MRP is allowed: with an MRP of 500, 500 passes and 501 does not. The
  // catalogue's MRP stands in when the answers have none.
  const price = Number(answers.orvanta_selling_price);
  // SKUs have to be unique within one shop; other shops are not looked at.
  const isTaken = listingsOf(shop).some(({skuId}) => skuId === answers.sku_id);
  // Holds a message or false for each field, so that the seller learns of all problems at once and
  // not one per attempt.
  const problems = {
    orvanta_selling_price: price > Number(answers.mrp ?? mrp) && 'The price is above the MRP',
    sku_id: isTaken && 'Another listing of yours has this SKU',
    hsn: answers.hsn !== hsn && 'This HSN code does not fit the product',
  };
  const attributes = Object.entries(problems).flatMap(([key, message]) =>
    message ? [{key, errors: [{message}]}] : [],
  );
  if (attributes.length) {
    const errors = [{message: 'The marketplace could not list your product'}];
    throw new Refusal(400, {errors, attributes});
  }
}

/** It is like the shop's other listings, and waits until its quality was checked. */
function list(shop: Shop, product: Product, answers: Record<string, string>) {
  const listings = listingsOf(shop);
  // The first listing is the template, and what is not set below is taken over from it. A new
  // member of Listing that belongs to one product has to be set here, or the new listing inherits
  // the sample's value.
  const [sample] = listings;
  if (!sample) throw new Refusal(400, {message: 'Open your shop first'});
  // The stock goes to the first place the sample has, and its other places are not carried over.
  const [place] = Object.keys(sample.stock);
  // The id joins osn and seller: ABC1 and S9 give LSTABC1S9.
  const listing: Listing = {
    ...sample,
    id: `LST${product.osn}${shop.seller.profile.seller_id}`,
    skuId: answers.sku_id,
    product,
    status: 'READY_FOR_ACTIVATION',
    price: Number(answers.orvanta_selling_price),
    mrp: Number(answers.mrp ?? product.mrp),
    stock: {[place]: Number(answers.stock_size)},
    recommendations: [],
    isInSale: false,
    priceChanges: [],
    changedAt: dayjs(),
  };
  // Added at the end, which leaves the first listing in its role as template.
  listings.push(listing);
}

export const startSelling: Area = {
  sellerRoutes: {
    'GET /listings/details/listing_attributes': ({query}: SellerCall) => ({
      attributes: fieldsFor(productWith(query.osn)),
      server_data: {osn: query.osn, version: null},
    }),

    'POST /listings/details/listing_attributes'({shop, query, body}: SellerCall<Answers>) {
      const product = productWith(query.osn);
      // Takes the first value of each answer. An answer without one becomes an empty string and
      // not undefined.
      const answers = Object.fromEntries(
        body.attributes_response.map(({key, data}) => [key, data[0]?.value ?? '']),
      );
      // Has to come before list: it throws on a problem, and so keeps a faulty listing out of the
      // shop.
      refuse(answers, product, shop);
      list(shop, product, answers);
      return {status: 'SUBMITTED'};
    },
  },
};
