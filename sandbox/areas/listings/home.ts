import {type Area, type SellerCall} from '../../area';
import {staticHost} from '../../addresses';
import {businessOf} from '../../shop/business';
import {draftsOf} from '../../shop/drafts';
import {counted} from '../../texts';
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
    groups: {
      'Out of stock': {actual_stock_size: {from: 0, to: 0}},
      'Stock recommended': {recommendation_type: ['STOCK']},
    },
  },
  {
    key: 'price_recommendation_card',
    title: 'Win with a better price',
    description: 'Small changes of the price bring these products to the top of the search.',
    groups: {'Price recommended': {recommendation_type: ['PRICING']}},
  },
  {
    key: 'quality',
    title: 'Improve your listings',
    description: 'Better pictures and details help buyers to decide.',
    groups: {'Bad quality': {lqs_grade: ['Bad']}, 'Average quality': {lqs_grade: ['Average']}},
  },
];

const adviceFor = (call: SellerCall) =>
  advice.flatMap(({groups, ...card}, order) => {
    const panels = Object.entries(groups).map(([label, searchFilter], order) => ({
      key: label,
      title: label,
      order,
      found: findListings(call, {status: 'ACTIVE', searchFilter}),
      pageName: 'LISTING',
      requestParam: JSON.stringify({status: 'ACTIVE', label, searchFilter}),
    }));
    const [first] = panels.flatMap(({found}) => found);
    if (!first) return [];
    return {
      ...card,
      order,
      imageUrl: `${staticHost(call.origin)}/images/${first.product.picture}.svg`,
      panels: panels.map(({found, ...panel}) => ({...panel, value: found.length})),
    };
  });

const failedDrafts = (call: SellerCall) => ({
  key: 'qc_failed',
  title: 'Fix what the quality check found',
  subTitle: `${counted(countDrafts(call, 'QC_FAILED'), 'product waits', 'products wait')} for you`,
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

    'GET /listings/v2/listingCard/:group'(call: SellerCall) {
      if (call.params.group !== 'OFF_STORE_META_CARD') return {cards: adviceFor(call)};
      return {cards: countDrafts(call, 'QC_FAILED') ? [failedDrafts(call)] : []};
    },

    'GET /onboarding/progress': ({shop}) => ({score: businessOf(shop).account ? 70 : 45}),
  },
};
