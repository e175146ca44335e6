import {type Area, type SellerCall} from '../../area';
import {businessOf} from '../../shop/business';
import {type Listing, listingsOf, listingWith, stockOf} from '../../shop/listings';
import {placesOf} from '../../shop/places';
import {pictureAddress, viewsOf} from '../../shop/pictures';
import {questionsOf} from '../../shop/questions';
import {askedBackBetween, firstOf} from '../../shop/sales';
import {rupees} from '../../texts';
import {fulfilmentNames, summaryOf} from './records';
import {sizeChartOf} from './sizeChart';

/** Other statuses are shown by their names. */
const shownAs: Partial<Record<Listing['status'], string>> = {
  INACTIVATED_BY_ORVANTA: 'blocked',
  READY_FOR_ACTIVATION: 'ready',
};

const hasSizes = ({product}: Listing) =>
  ['kurta', 'kids_clothing', 'sandal'].includes(product.vertical);

const variantsOf = (listing: Listing, {shop}: SellerCall) =>
  listingsOf(shop).filter(
    ({id, product}) => product.family === listing.product.family && id !== listing.id,
  );

function tilesOf(listing: Listing, call: SellerCall) {
  const {averageRating, reviews} = summaryOf(listing, call);
  const {tier, quality, price, fulfilment} = listing;
  const variants = variantsOf(listing, call).length;
  const tiles = [
    {key: 'stockDisplay', value: String(stockOf(listing)), isEditable: fulfilment === 'NON_OFS'},
    {key: 'listingPrice', value: rupees(price), highLight: listing.recommendations.length > 0},
    {key: 'status', value: shownAs[listing.status] ?? listing.status.toLowerCase()},
    {key: 'fulfilment', value: fulfilmentNames[fulfilment], isEditable: false},
    {key: 'lqsGrade', value: quality, isEditable: false},
    {key: 'orvantaStoreLink', isEditable: false},
    {key: 'settlementCalculator'},
    {key: 'surelane', isEditable: tier === 'eligible'},
    reviews && {key: 'ratingWidget', value: `${averageRating}/5`, isEditable: false},
    variants > 0 && {key: 'variant', value: String(variants + 1), isEditable: false},
    hasSizes(listing) && {key: 'sizeChart', isEditable: false},
    {key: 'loyvia', value: tier},
  ];
  return tiles.filter(tile => !!tile).map((tile, order) => ({...tile, order}));
}

const reasons = [
  {
    message: 'The pictures show another brand’s logo.',
    actionRequired:
      '<P>Please do <B>one</B> of these:</P><UL><LI>Upload pictures without the logo</LI><LI>Send the brand’s <A HREF="https://help.orvanta.test/Brands/Letter?id=A7">letter of authorisation</A></LI></UL>',
  },
];

function pricing({price, mrp, minimumOrder, priceChanges}: Listing, {shop}: SellerCall) {
  const [user] = businessOf(shop).owner.split(' ');
  return [
    {
      key: 'Price',
      title: 'Price details',
      order: 1,
      panels: [
        {key: 'mrp', title: 'MRP', value: rupees(mrp), order: 2},
        {key: 'orvanta_selling_price', title: 'Your selling price', value: rupees(price), order: 1},
        {
          key: 'minimum_order_quantity',
          title: 'Minimum order quantity',
          value: minimumOrder,
          order: 3,
        },
      ],
    },
    {
      key: 'Pricing History',
      title: 'Pricing History',
      order: 2,
      panels: priceChanges.map(({time, ...change}, order) => ({
        ...change,
        time: time.toISOString(),
        user,
        order,
      })),
    },
  ];
}

function fulfilment(listing: Listing, {shop}: SellerCall) {
  const {stock, hoursToPack} = listing;
  return [
    {
      key: listing.fulfilment === 'NON_OFS' ? 'Inventory_Seller' : 'Inventory_Tallyo',
      title: 'Stock by place',
      order: 1,
      panels: placesOf(shop).map(({id, name}) => ({title: name, value: stock[id] ?? 0})),
    },
    {
      key: 'Shipping',
      title: 'Inventory details',
      order: 2,
      panels: [
        {key: 'service_profile', title: 'Fulfilment by', value: listing.fulfilment, order: 1},
        {key: 'actual_stock_size', title: 'Stock size', value: stockOf(listing), order: 2},
        {key: 'stock_size', title: 'Stock size', value: stockOf(listing), order: 3},
        {key: 'procurement_sla', title: 'Time to pack', value: `${hoursToPack} hours`, order: 4},
        {key: 'procurement_type', title: 'Procurement type', value: '', order: 5},
      ],
    },
  ];
}

function catalogue(listing: Listing, {origin}: SellerCall) {
  const {product} = listing;
  const panel = (title: string, value: string, order: number) => ({
    key: title,
    title,
    value,
    order,
  });
  return [
    {
      key: 'productImages',
      title: 'Product images',
      order: 1,
      images: viewsOf(product.picture).map(picture => pictureAddress({picture}, origin)),
    },
    {
      key: 'identifiers',
      title: 'Product identifiers',
      order: 2,
      panels: [panel('SKU ID', listing.skuId, 1), panel('OSN', product.osn, 2)],
    },
    {
      key: 'mandatory',
      title: 'Mandatory attributes',
      order: 3,
      panels: [
        panel('Brand', product.brand, 1),
        panel('Variant', product.variant, 2),
        panel('HSN code', product.hsn, 3),
        panel('Weight', `${product.kilograms} kg`, 4),
      ],
    },
    {
      key: 'additional',
      title: 'Additional attributes',
      order: 4,
      panels: [panel('Country of origin', 'India', 1), panel('Warranty', '', 2)],
    },
    ...(hasSizes(listing) ? [sizeChartOf(product)] : []),
  ];
}

const variants = (listing: Listing, call: SellerCall) =>
  variantsOf(listing, call).map(variant => ({
    ...summaryOf(variant, call),
    panels: [
      {key: 'variant', title: 'Variant', value: variant.product.variant},
      {key: 'price', title: 'Price', value: rupees(variant.price)},
      {key: 'stock', title: 'Stock', value: stockOf(variant)},
    ],
  }));

function performance(listing: Listing, call: SellerCall) {
  const {averageRating, reviews = 0} = summaryOf(listing, call);
  const returned = askedBackBetween(call.shop, firstOf(30)).filter(
    ({line}) => line.listing === listing,
  ).length;
  return [
    {
      key: 'ratings',
      title: 'Ratings and returns',
      order: 1,
      panels: [
        {key: 'rating', title: 'Average rating', value: reviews && averageRating, order: 1},
        {key: 'reviews', title: 'Reviews', value: reviews, order: 2},
        {key: 'returns', title: 'Returns in 30 days', value: returned, order: 3},
      ],
    },
  ];
}

const questions = (listing: Listing, {shop}: SellerCall) => [
  {
    key: 'unanswered',
    panels: questionsOf(shop)
      .filter(question => question.listing === listing && question.status === 'ASSIGNED')
      .map(({id, text}) => ({key: id, value: text})),
  },
];

interface Card {
  key: string;
  label: string;
  /** Missing: it is answered elsewhere. */
  cards?: (listing: Listing, call: SellerCall) => object[];
  isFor?: (listing: Listing, call: SellerCall) => boolean;
}

/** What the page of a listing tells, part by part. */
const cards: Card[] = [
  {key: 'PRICING', label: 'Pricing', cards: pricing},
  {key: 'FULFILMENT', label: 'Fulfilment', cards: fulfilment},
  {key: 'CATALOGUE', label: 'Catalogue', cards: catalogue},
  {
    key: 'VARIANTS',
    label: 'Variants',
    cards: variants,
    isFor: (listing, call) => variantsOf(listing, call).length > 0,
  },
  {key: 'PERFORMANCE', label: 'Performance', cards: performance},
  {key: 'QUALITY', label: 'Quality'},
  {key: 'BUYERS_QUESTION', label: 'Buyer Questions', cards: questions},
];

export const details: Area = {
  sellerRoutes: {
    'GET /listings/detail/:id'(call: SellerCall) {
      const listing = listingWith(call.shop, call.params.id);
      return {
        ...summaryOf(listing, call),
        panels: tilesOf(listing, call),
        reasons: listing.status === 'INACTIVATED_BY_ORVANTA' ? reasons : [],
        cards: cards
          .filter(({isFor}) => !isFor || isFor(listing, call))
          .map(({key, label}, order) => ({key, value: label, order})),
      };
    },

    'GET /listings/detail/:id/listingCard/:key'(call: SellerCall) {
      const {id, key} = call.params;
      const card = cards.find(known => known.key === key);
      return {key, cards: card?.cards?.(listingWith(call.shop, id), call)};
    },
  },
};
