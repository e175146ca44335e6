import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../api';
import {remember, type Shop} from '../market';
import {hoursAgo} from './calendar';
import {listingsOf} from './listings';
import {viewsOf} from './pictures';
import {type Product} from './products/product';

type Value = string | {[field: string]: {value?: string | number}}[];

export type Answers = Record<string, {value?: Value; qualifier?: string | null}[]>;

export type DraftState = 'DRAFT' | 'QC_IN_PROGRESS' | 'QC_FAILED' | 'QC_PASSED' | 'ERRORED';

/** A product on its way into the catalogue, or a change to one that is there. */
export interface Draft {
  id: string;
  requestType: 'CREATE' | 'EDIT';
  marketplace: 'ORVANTA' | 'KINNABO';
  state: DraftState;
  vertical: string;
  brand: string;
  /** Of a product that is in the catalogue. */
  osn?: string;
  answers: Answers;
  /** By their places: the seller's photos, or the names of the marketplace's own pictures. */
  images: Record<string, string>;
  /** What the last save or check found wrong, by field or by the place of a picture. */
  problems: Record<string, string>;
  /** Counts the saves. */
  version: number;
  createdAt: Dayjs;
  changedAt: Dayjs;
}

/** As it stands in the list of requests, newest first. */
const samples: Pick<Draft, 'state' | 'requestType' | 'marketplace'>[] = [
  ...['DRAFT', 'QC_FAILED', 'QC_IN_PROGRESS', 'DRAFT', 'QC_PASSED', 'QC_IN_PROGRESS', 'ERRORED'],
  ...['DRAFT', ...Array.from({length: 6}, () => 'QC_PASSED')],
].map(state => ({state: state as DraftState, requestType: 'CREATE', marketplace: 'ORVANTA'}));
samples.push(
  {state: 'DRAFT', requestType: 'CREATE', marketplace: 'KINNABO'},
  {state: 'QC_PASSED', requestType: 'CREATE', marketplace: 'KINNABO'},
  {state: 'QC_FAILED', requestType: 'EDIT', marketplace: 'ORVANTA'},
  {state: 'QC_IN_PROGRESS', requestType: 'EDIT', marketplace: 'ORVANTA'},
);

const answer = (value: string | number) => [{value: String(value)}];

/** What the catalogue and the shop know of a product already. */
export const knownOf = (product: Product, skuId: string, price: number): Answers => ({
  product_name: answer(product.family),
  colour: answer('MULTI'),
  net_weight: [{value: String(product.kilograms), qualifier: 'kg'}],
  sku_id: answer(skuId),
  mrp: [{value: String(product.mrp), qualifier: 'INR'}],
  selling_price: [{value: String(price), qualifier: 'INR'}],
  hsn: answer(product.hsn),
});

export const draftsOf = remember((shop: Shop): Draft[] => {
  const listings = listingsOf(shop);
  if (listings.length === 0) return [];
  return samples.map((sample, position) => {
    const {product, skuId, price} = listings[(position * 7) % listings.length];
    const [front, side] = viewsOf(product.picture);
    const images: Record<string, string> = sample.state === 'DRAFT' ? {} : {0: front, 1: side};
    const problems: Record<string, string> =
      sample.state === 'QC_FAILED' ? {0: 'The product is too small in this picture'} : {};
    const changedAt = hoursAgo(position * 9 + 1);
    return {
      ...sample,
      id: `DR${shop.seller.profile.seller_id}${1001 + position}`,
      vertical: product.vertical,
      brand: product.brand,
      osn: sample.state === 'QC_PASSED' || sample.requestType === 'EDIT' ? product.osn : undefined,
      answers: knownOf(product, `${skuId}-N${position + 1}`, price),
      images,
      problems,
      version: 2,
      createdAt: changedAt.subtract(2, 'days'),
      changedAt,
    };
  });
});

/** Where a seller last looked for a vertical: there the next new product is to be sold. */
export const chosenMarketplace = remember((_shop: Shop): Pick<Draft, 'marketplace'> => ({
  marketplace: 'ORVANTA',
}));

export function draftWith(shop: Shop, type: Draft['requestType'], id: string): Draft {
  const draft = draftsOf(shop).find(known => known.requestType === type && known.id === id);
  if (!draft) throw new Refusal(404, {message: 'There is no such draft'});
  return draft;
}

let count = 0;

export function addDraft(
  shop: Shop,
  about: Pick<Draft, 'requestType' | 'marketplace' | 'vertical' | 'brand'> & Partial<Draft>,
): Draft {
  const draft: Draft = {
    state: 'DRAFT',
    answers: {},
    images: {},
    problems: {},
    version: 1,
    createdAt: dayjs(),
    changedAt: dayjs(),
    ...about,
    id: `DR${shop.seller.profile.seller_id}${2001 + count++}`,
  };
  draftsOf(shop).unshift(draft);
  return draft;
}
