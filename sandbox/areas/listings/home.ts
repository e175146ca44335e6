import {type Area, type SellerCall} from '../../area';
import {staticHost} from '../../addresses';
import {draftsOf} from '../../shop/drafts';
import {findListings, listingsIn} from './search';

const statuses = [
  {key: 'ACTIVE', title: 'Active'},
  {key: 'READY_FOR_ACTIVATION', title: 'Ready for Activation'},
  {key: 'INACTIVE', title: 'Inactive'},
  {key: 'INACTIVATED_BY_ORVANTA', title: 'Blocked'},
  {key: 'ARCHIVED', title: 'Archived'},
];

/** Products on their way to the store. */
const draftStates = [
  {key: 'QC_IN_PROGRESS', title: 'QC In Progress'},
  {key: 'QC_FAILED', title: 'QC Failed'},
  {key: 'DRAFT', title: 'Draft'},
];

/** As many as the list behind the tile begins with. */
const countDrafts = ({shop}: SellerCall, key: string) =>
  draftsOf(shop).filter(
    ({state, requestType, marketplace}) =>
      state === key && requestType === 'CREATE' && marketplace === 'ORVANTA',
  ).length;

/** Groups of active listings, told by the filters that find them. */
const advice = [
  {
    key: 'stock_running_out',
    title: 'Never miss an order',
    description: 'Buyers look for these products. Add stock to sell them.',
    image: 'pressure-cooker.svg',
    groups: {
      'Out of stock': {actual_stock_size: {from: 0, to: 0}},
      'Stock recommended': {recommendation_type: ['STOCK']},
    },
  },
  {
    key: 'better_prices',
    title: 'Win with a better price',
    description: 'Small changes of the price bring these products to the top of the search.',
    image: 'saree.svg',
    groups: {'Price recommended': {recommendation_type: ['PRICING']}},
  },
  {
    key: 'quality',
    title: 'Improve your listings',
    description: 'Better pictures and details help buyers to decide.',
    image: 'lamp.svg',
    groups: {'Bad quality': {lqs_grade: ['Bad']}, 'Average quality': {lqs_grade: ['Average']}},
  },
];

const adviceFor = (call: SellerCall) =>
  advice.map(({key, title, description, image, groups}, order) => ({
    key,
    title,
    description,
    order,
    imageUrl: `${staticHost(call.origin)}/images/${image}`,
    panels: Object.entries(groups).map(([label, searchFilter], order) => ({
      key: label,
      title: label,
      order,
      value: findListings(call, {status: 'ACTIVE', searchFilter}).length,
      pageName: 'LISTING',
      requestParam: JSON.stringify({status: 'ACTIVE', label, searchFilter}),
    })),
  }));

const failedDrafts = (call: SellerCall) => ({
  key: 'qc_failed',
  title: 'Mend what the quality check found',
  subTitle: '1 product waits for you',
  imageUrl: `${staticHost(call.origin)}/images/water-bottle.svg`,
  requestParam: JSON.stringify({draft_state: ['QC_FAILED']}),
});

/** What the listings' first page tells. */
export const home: Area = {
  sellerRoutes: {
    'GET /listings/metadata': (call: SellerCall) => ({
      cards: (call.query.statustype === 'Off store'
        ? draftStates.map(state => ({...state, value: countDrafts(call, state.key)}))
        : statuses.map(status => ({...status, value: listingsIn(call, status.key).length}))
      ).map((card, order) => ({...card, order})),
    }),

    'GET /listings/v2/listingCard/:group': (call: SellerCall) => ({
      cards: call.params.group === 'OFF_STORE_META_CARD' ? [failedDrafts(call)] : adviceFor(call),
    }),

    'GET /onboarding/progress': () => ({score: 45}),
  },
};
