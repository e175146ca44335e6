import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {catalogue} from '../../shop/catalogue';
import {type Listing, listingsOf, listingWith} from '../../shop/listings';
import {placesOf} from '../../shop/places';
import {type Product} from '../../shop/products/product';

interface Answers {
  attributes_response: {key: string; data?: {value?: string}[]}[];
}

/** Who keeps and ships what is sold. */
const fulfilmentProfiles = {
  NON_OFS: 'Seller',
  OFS_LITE: 'Tallyo',
  OFS: 'Orvanta',
};

/** Where a partner and the seller share the work, most is the partner's. */
const profileOf = (listing?: Listing): keyof typeof fulfilmentProfiles =>
  listing?.fulfilment === 'OFS_AND_NON_OFS' ? 'OFS' : (listing?.fulfilment ?? 'NON_OFS');

/** By listing or, before the seller offers it, by product. */
function findProduct({shop, query}: SellerCall): {product: Product; listing?: Listing} {
  if (query.listing_id) {
    const listing = listingWith(shop, query.listing_id);
    return {listing, product: listing.product};
  }
  const listing = listingsOf(shop).find(({product}) => product.osn === query.osn);
  const all = Object.values(catalogue).flat();
  const product = listing?.product ?? all.find(({osn}) => osn === query.osn);
  if (!product) throw new Refusal(404, {message: 'There is no such product'});
  return {product};
}

/** What the calculation goes by; what the seller can't change is in the `server_data` of the reply. */
function attributesFor({product, listing}: ReturnType<typeof findProduct>) {
  const field = (key: string, title: string, value: string | number | undefined, more: object) => ({
    key,
    title,
    is_editable: true,
    is_mandatory: true,
    default_value: value === undefined ? undefined : [{value: String(value)}],
    server_data: {attribute: key},
    ...more,
  });
  const text = (data_type: string, unit?: string) => ({
    type: 'TEXTFIELD',
    data_type,
    ...(unit && {qualifier_values: [unit]}),
  });
  const options = (allowed_values: Record<string, string>) => ({
    type: 'OPTIONS',
    action: 'SINGLE_SELECT',
    allowed_values,
  });
  return [
    field('vertical', 'Category', product.vertical.replaceAll('_', ' '), {
      type: 'TEXTFIELD',
      is_editable: false,
      server_data: undefined,
    }),
    field('orvanta_selling_price', 'Your selling price', listing?.price, {
      ...text('DECIMAL', 'INR'),
      min_value: 1,
      max_value: product.mrp,
    }),
    field('hsn', 'HSN code', listing && product.hsn, {
      ...text('INT'),
      description: 'The code of the tax on goods, as it stands on your invoices.',
    }),
    field('weight', 'Weight', product.kilograms, text('DECIMAL', 'KG')),
    field('service_profile', 'Fulfilment by', profileOf(listing), options(fulfilmentProfiles)),
    field('payment_type', 'Payment type', 'prepaid', {
      ...options({prepaid: 'Pre-Paid', postpaid: 'Cash on Delivery'}),
    }),
    field('surelane', 'Loyvia listing', String(listing?.tier === 'surelane'), {type: 'TOGGLE'}),
  ];
}

/** Shipping costs more the further a parcel goes. */
const zones = {Local: 42, Zonal: 56, National: 74};

const rupees = (amount: number) => Math.round(amount * 100) / 100;

function settle(zone: keyof typeof zones, {attributes_response}: Answers, isKinnabo: boolean) {
  const read = (key: string) =>
    attributes_response.find(answer => answer.key === key)?.data?.[0]?.value ?? '';
  const price = Number(read('orvanta_selling_price'));
  const kilograms = Number(read('weight')) || 0.5;
  const isSurelane = read('surelane') === 'true';
  const isPostpaid = read('payment_type') === 'postpaid';

  const fees: [name: string, amount: number][] = [
    ['Commission Fee', price * ((isKinnabo ? 4 : 8) + (isSurelane ? 1 : 0)) * 0.01],
    ['Fixed Fee', price > 500 ? 30 : 14],
    ['Collection Fee', isPostpaid ? Math.max(15, price * 0.02) : 0],
    [
      'Shipping Fee',
      zones[zone] * Math.ceil(kilograms) * (read('service_profile') === 'NON_OFS' ? 1 : 0.8),
    ],
  ];
  const lines = fees
    .filter(([, amount]) => amount > 0)
    .map(([display_name, amount]) => ({
      type: 'fee',
      display_name,
      value: rupees(amount * 1.18),
      is_breakup_available: true,
      breakup_items: [
        {item_name: display_name, item_value: rupees(amount)},
        {item_name: 'GST (18%)', item_value: rupees(amount * 0.18)},
      ],
    }));
  return {
    display_name: zone,
    settlement_value: rupees(lines.reduce((left, {value}) => left - value, price)),
    fields: [
      {type: 'charge', display_name: 'Selling Price', value: price, is_breakup_available: false},
      ...lines,
    ],
  };
}

/** What a sale brings the seller, after all that the marketplace takes. */
export const commission: Area = {
  sellerRoutes: {
    'GET /listings/commission_attributes': (call: SellerCall) => ({
      attributes: attributesFor(findProduct(call)),
      server_data: {calculator: 'commission'},
      msp_eligibility: placesOf(call.shop).length > 1,
    }),

    'POST /listings/commission_calculator'(call: SellerCall<Answers>) {
      findProduct(call);
      const isKinnabo = call.query.partner_context === 'kinnabo';
      const names = Object.keys(zones) as (keyof typeof zones)[];
      return {commissions: names.map(zone => settle(zone, call.body, isKinnabo))};
    },
  },
};
