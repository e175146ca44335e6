import dayjs from 'dayjs';
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {changePrice, changeStock, type Listing, listingWith, stockOf} from '../../shop/listings';
import {type Size} from '../../shop/products/product';

interface Value {
  value?: string | number | null;
  qualifier?: string | null;
}

interface Change {
  attributesResponse: {key: string; data: Value[]}[];
  packages: Record<string, Value>[];
  serverData: {listingId?: string};
}

interface EditField {
  title: string;
  read: (listing: Listing) => Value['value'] | Value['value'][];
  /** What the seller's text does to the listing; missing: it can only be read. */
  write?: (listing: Listing, texts: string[]) => void;
  /** Why the texts can't be taken. */
  refuse?: (listing: Listing, texts: string[]) => string | false;
  /** What else the app is told of the field. */
  more?: object | ((listing: Listing) => object);
}

const number = (data_type: 'INT' | 'DECIMAL', more?: object) => ({
  type: 'TEXTFIELD',
  data_type,
  is_mandatory: true,
  ...more,
});

const price: Record<string, EditField> = {
  mrp: {
    title: 'MRP',
    read: ({mrp}) => mrp,
    write: (listing, [text]) => (listing.mrp = Number(text)),
    refuse: ({price}, [text]) =>
      Number(text) < price && 'The MRP must not be below your selling price',
    more: number('DECIMAL', {min_value: 1, qualifier_values: ['INR']}),
  },
  orvanta_selling_price: {
    title: 'Your selling price',
    read: listing => listing.price,
    write: (listing, [text]) => changePrice(listing, Number(text)),
    refuse: ({mrp}, [text]) => Number(text) > mrp && 'Your selling price must not be above the MRP',
    more: number('DECIMAL', {min_value: 1, qualifier_values: ['INR']}),
  },
  minimum_order_quantity: {
    title: 'Minimum order quantity',
    read: ({minimumOrder}) => minimumOrder,
    write(listing, [text]) {
      listing.minimumOrder = Number(text);
      listing.minimumOrderAdvice = undefined;
    },
    more: ({minimumOrderAdvice}) =>
      number('INT', {
        min_value: 1,
        max_value: 10,
        recommended_minoq_osp: minimumOrderAdvice?.price,
        description: 'The least that a buyer can order at once.',
      }),
  },
};

const inventory: Record<string, EditField> = {
  stock_size: {
    title: 'Stock',
    read: () => 0,
    write: (listing, [text]) => changeStock(listing, Number(text)),
    more: number('INT', {min_value: 0, max_value: 10000}),
  },
  actual_stock_size: {title: 'Actual stock', read: stockOf, more: number('INT')},
};

const fulfilments = {
  NON_OFS: 'Seller',
  OFS_LITE: 'Tallyo',
  OFS_AND_NON_OFS: 'Orvanta and Seller',
};

const shipping: Record<string, EditField> = {
  service_profile: {
    title: 'Fulfilment by',
    read: ({fulfilment}) => fulfilment.split('_AND_'),
    write: (listing, texts) => (listing.fulfilment = texts.join('_AND_') as Listing['fulfilment']),
    more: {
      type: 'OPTIONS',
      action: 'SINGLE_SELECT',
      allowed_values: fulfilments,
      is_mandatory: true,
    },
  },
  procurement_sla: {
    title: 'Hours to pack',
    read: ({hoursToPack}) => hoursToPack,
    write: (listing, [text]) => (listing.hoursToPack = Number(text)),
    more: {
      ...number('INT', {min_value: 12, max_value: 168}),
      dependencies: [
        {
          dependency_type: 'NOT_APPLICABLE_FOR_SELLER',
          depends_on: 'service_profile',
          dependency_values: ['OFS_LITE'],
        },
      ],
    },
  },
  hsn: {
    title: 'HSN code',
    read: ({product}) => product.hsn,
    more: {type: 'TEXTFIELD', data_type: 'INT'},
  },
};

const sides: (keyof Size)[] = ['length', 'breadth', 'height', 'weight'];

const packageDetails = (listing: Listing) => ({
  key: 'packages',
  title: 'Package Details',
  type: 'ENTITY',
  is_editable: true,
  is_repeatable: true,
  entity_definition: [
    {key: 'id', type: 'HIDDEN', default_value: listing.packages.map((_, id) => ({value: id + 1}))},
    ...sides.map((side, order) => ({
      key: side,
      title: side[0].toUpperCase() + side.slice(1),
      ...number('DECIMAL', {qualifier_values: side === 'weight' ? ['KG', 'G'] : ['CM']}),
      is_editable: true,
      widget_order: order,
      default_value: listing.packages.map(size => ({
        value: String(size[side]),
        qualifier: side === 'weight' ? 'KG' : 'CM',
      })),
    })),
  ],
});

const sections = [
  {key: 'Price details', type: 'PRICING', fields: price},
  {key: 'Inventory details', type: 'FULFILMENT', fields: inventory},
  {key: 'Shipping details', type: 'FULFILMENT', fields: shipping},
];
const allFields: Record<string, EditField | undefined> = {...price, ...inventory, ...shipping};

const describe = (key: string, {title, read, write, more}: EditField, listing: Listing) => ({
  key,
  title,
  is_editable: !!write,
  default_value: [read(listing)].flat().map(value => ({value: String(value)})),
  server_data: {source_key: key, source: 'listing'},
  ...(typeof more === 'function' ? more(listing) : more),
});

/** Without a type the whole form. */
const formOf = (listing: Listing, wanted = '') => ({
  serverData: {listingId: listing.id},
  content: sections
    .filter(({type}) => !wanted || type === wanted)
    .map(({key, fields}) => ({
      key,
      title: key,
      fields: [
        ...Object.entries(fields).map(([key, field]) => describe(key, field, listing)),
        ...(fields === shipping ? [packageDetails(listing)] : []),
      ],
    })),
});

function readPackage(row: Record<string, Value>): Size {
  const kilograms = Number(row.weight?.value) / (row.weight?.qualifier === 'G' ? 1000 : 1);
  const [length, breadth, height] = sides.map(side => Number(row[side]?.value));
  if (![length, breadth, height, kilograms].every(size => size > 0)) {
    throw new Refusal(400, {errors: [{message: 'Please fill in every package'}]});
  }
  return {length, breadth, height, weight: kilograms};
}

function change(call: SellerCall<Change>) {
  const {attributesResponse, packages, serverData} = call.body;
  const listing = listingWith(call.shop, serverData.listingId ?? call.params.form);
  const answers = attributesResponse.map(({key, data}) => ({
    key,
    texts: data.map(({value}) => String(value)),
  }));
  const problems = answers.flatMap(({key, texts}) => {
    const message = allFields[key]?.refuse?.(listing, texts);
    return message ? [{key, errors: [{message}]}] : [];
  });
  if (problems.length > 0) {
    const errors = problems.flatMap(problem => problem.errors);
    throw new Refusal(400, {message: errors[0].message, errors, attributes: problems});
  }
  const sizes = packages.map(readPackage);
  if (sizes.length > 0) listing.packages = sizes;
  for (const {key, texts} of answers) allFields[key]?.write?.(listing, texts);
  listing.changedAt = dayjs();
  return {status: 'success'};
}

/** The form in which a listing is changed, and what becomes of the changes. */
export const editForm: Area = {
  sellerRoutes: {
    'GET /listings/edit/form/:type/listingCard/:id': ({shop, params}: SellerCall) =>
      formOf(listingWith(shop, params.id), params.type),
    'GET /listings/edit/form//listingCard/:id': ({shop, params}: SellerCall) =>
      formOf(listingWith(shop, params.id)),
    'POST /listings/edit/form/': change,
    /** The form's type, or a listing. */
    'POST /listings/edit/form/:form': change,
  },
};
