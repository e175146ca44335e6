import dayjs from 'dayjs';
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {
  addDraft,
  type Answers,
  chosenMarketplace,
  type Draft,
  draftsOf,
  draftWith,
  knownOf,
} from '../../shop/drafts';
import {listingsOf} from '../../shop/listings';
import {viewsOf} from '../../shop/pictures';
import {attributesOf, cardsOf, fields} from './schema';

interface Form {
  server_data: {version: string};
  attributes_response: {key: string; data: Answers[string]}[];
}

const textOf = (answers: Answers, key: string) => {
  const value = answers[key]?.[0]?.value;
  return typeof value === 'string' ? value : '';
};

/** What is wrong with answers that were given. */
function findMistakes({answers, requestType}: Draft, {shop}: SellerCall): Record<string, string> {
  const isAboveMRP =
    Number(textOf(answers, 'selling_price')) > Number(textOf(answers, 'mrp') || Infinity);
  const sku = textOf(answers, 'sku_id');
  const isTaken = requestType === 'CREATE' && listingsOf(shop).some(({skuId}) => skuId === sku);
  return {
    ...(isAboveMRP && {selling_price: 'The price is above the MRP'}),
    ...(isTaken && {sku_id: 'Another listing of yours has this SKU'}),
  };
}

function findGaps({answers, images, requestType}: Draft): Record<string, string> {
  const cards = cardsOf(requestType).map(({key}) => key);
  const asked = fields.filter(({card, field}) => cards.includes(card) && field.is_mandatory);
  const gaps = asked.filter(({key}) => !textOf(answers, key));
  return {
    ...Object.fromEntries(gaps.map(({key}) => [key, 'This field is mandatory'])),
    ...(!images[0] && {0: 'The front view is missing'}),
  };
}

function mustBeOpen({state}: Draft): void {
  if (state === 'QC_IN_PROGRESS')
    throw new Refusal(400, {message: 'This product is being checked'});
}

function save(draft: Draft, call: SellerCall<Form>) {
  mustBeOpen(draft);
  for (const {key, data} of call.body.attributes_response) {
    if (key === 'images') {
      const photos = data as {value: string; preview_url: string}[];
      draft.images = Object.fromEntries(photos.map(photo => [photo.value, photo.preview_url]));
    } else draft.answers[key] = data;
  }
  draft.version++;
  draft.changedAt = dayjs();
  draft.problems = findMistakes(draft, call);
  const attributes = Object.entries(draft.problems).map(([key, message]) => ({
    key,
    errors: [{message}],
  }));
  if (attributes.length === 0) return {message: 'Saved'};
  const errors = [{message: 'Some details need your attention'}];
  return {errors, attributes, server_data: {version: String(draft.version)}};
}

function sendToQC(draft: Draft, call: SellerCall<Form>) {
  mustBeOpen(draft);
  if (call.body.server_data.version !== String(draft.version)) {
    throw new Refusal(409, {message: 'The draft has changed meanwhile'});
  }
  draft.problems = {...findMistakes(draft, call), ...findGaps(draft)};
  if (Object.keys(draft.problems).length > 0) {
    const systemValidationErrors = {attributeErrors: draft.problems};
    const message = 'The draft has errors';
    throw new Refusal(400, {message, errorDetails: {systemValidationErrors}});
  }
  draft.state = 'QC_IN_PROGRESS';
  draft.changedAt = dayjs();
  return {status: 'SUBMITTED'};
}

function read(draft: Draft, {origin}: SellerCall) {
  const {id, state, brand, osn, vertical, version, problems} = draft;
  const hasFailed = Object.keys(problems).length > 0;
  return {
    draft_id: id,
    draft_state: state,
    brand,
    osn,
    server_data: {vertical, version: String(version)},
    attributes: attributesOf(draft, origin),
    errors: hasFailed ? {LISTING_ATTRIBUTES: [{message: 'Please fix what is marked below'}]} : {},
  };
}

/** New products and changes have calls of their own, which don't know the other's drafts. */
const routesFor = (family: string, type: Draft['requestType']): Area['sellerRoutes'] => ({
  [`GET /${family}/draft/metadata`]: () => ({cards: cardsOf(type)}),
  [`GET /${family}/draft/:id`]: (call: SellerCall) =>
    read(draftWith(call.shop, type, call.params.id), call),
  [`PUT /${family}/details`]: (call: SellerCall<Form>) =>
    save(draftWith(call.shop, type, call.query.draft_id), call),
  [`POST /${family}/drafts/send-to-qc/:id`]: (call: SellerCall<Form>) =>
    sendToQC(draftWith(call.shop, type, call.params.id), call),
});

/** The form of one draft, from its beginning to the quality check. */
export const form: Area = {
  sellerRoutes: {
    ...routesFor('listings', 'CREATE'),
    ...routesFor('product', 'EDIT'),

    'POST /listings/draft/product-create'({shop, body}: SellerCall<Record<string, string>>) {
      const {vertical, brand} = body;
      const {marketplace} = chosenMarketplace(shop);
      return {draft_id: addDraft(shop, {requestType: 'CREATE', marketplace, vertical, brand}).id};
    },

    /** A change that was begun is gone on with. */
    'POST /product/draft/product-edit'({shop, body}: SellerCall<Record<string, string>>) {
      const begun = draftsOf(shop).find(
        ({osn, requestType, state}) =>
          osn === body.osn && requestType === 'EDIT' && state === 'DRAFT',
      );
      if (begun) return {draft_id: begun.id};
      const listing = listingsOf(shop).find(({product}) => product.osn === body.osn);
      if (!listing) throw new Refusal(404, {message: 'You do not sell this product'});
      const {product, price} = listing;
      const {vertical, brand, osn, picture} = product;
      const [front, side] = viewsOf(picture);
      const draft = addDraft(shop, {
        requestType: 'EDIT',
        marketplace: 'ORVANTA',
        vertical,
        brand,
        osn,
        answers: knownOf(product, body.sku_id, price),
        images: {0: front, 1: side},
      });
      return {draft_id: draft.id};
    },

    /** Changes, too, are deleted here; the query says which of the two it is. */
    'DELETE /listings/draft/:id'({shop, params, query}: SellerCall) {
      const drafts = draftsOf(shop);
      const type = query.requestType as Draft['requestType'];
      drafts.splice(drafts.indexOf(draftWith(shop, type, params.id)), 1);
    },
  },
};
