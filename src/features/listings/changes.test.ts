import {openMarketplace} from '@test/openMarketplace';
import {goTo} from '@test/renderFeature';
import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {putStock} from '@/kits/insightUpdate';
import {fetchBulkActions, type ListingRecord, putRecommendation, stockOf} from '@/kits/listings';
import {fetchWarehouses} from '@/kits/pickupLocations';
import {dataOf, MakeRequest} from '@/runtime/net';
import {performAction} from './details/requests';
import {submitForm} from './edit/submitForm';

async function listingsWith(status: string) {
  const {data} = await MakeRequest<{data: ListingRecord[]}>({
    method: 'post',
    changes: 'nothing',
    path: '/listings/search',
    body: {status, pageNo: 0, pageSize: 100},
  });
  return data!.data as ListingRecord[];
}

const changes = tellsTruly({
  async 'take listings off sale'(loseAnswerTo) {
    const [first, second] = await listingsWith('ACTIVE');
    loseAnswerTo('/listings/settings');
    return fetchBulkActions([first.key, second.key], 'DEACTIVATE');
  },

  async 'put a listing on sale'(loseAnswerTo) {
    const listings = await listingsWith('INACTIVE');
    const inStock = listings.find(({panels}) =>
      panels?.some(({key, value}) => key === 'stockDisplay' && Number(value) > 0),
    )!;
    loseAnswerTo('/listings/attribute/update');
    return performAction('ACTIVATE', inStock.key, inStock.vertical);
  },

  async 'sell at the recommended price'(loseAnswerTo) {
    const listings = await listingsWith('ACTIVE');
    const find = ({recommendations}: ListingRecord) =>
      recommendations?.find(({type}) => type === 'PRICING');
    const listing = listings.find(find)!;
    loseAnswerTo('/recommendation');
    return putRecommendation(listing, find(listing)!);
  },

  async 'change a price'(loseAnswerTo) {
    const [{key}] = await listingsWith('ACTIVE');
    loseAnswerTo('/listings/edit/form/PRICING');
    return submitForm(
      {listingID: key, formType: 'PRICING'},
      {
        attributesResponse: [
          {key: 'orvanta_selling_price', serverData: null, data: [{value: '33.50'}]},
        ],
        packages: [],
        serverData: {listingId: key},
        ignoreWarnings: true,
        singleAttributeUpdate: true,
      },
    );
  },

  async 'put a recommended stock into a warehouse'(loseAnswerTo) {
    const [listing] = await listingsWith('ACTIVE');
    const locations = dataOf(await fetchWarehouses());
    loseAnswerTo('insightUpdate');
    return putStock({
      insightId: 'I1',
      listingId: listing.key,
      stock: stockOf(listing) + 60,
      stockBefore: stockOf(listing),
      reason: 'Low',
      locationId: locations[0].id,
      skuId: listing.skuId,
      productId: listing.osn,
    });
  },

  async 'change a stock and the packages'(loseAnswerTo) {
    const [{key}] = await listingsWith('ACTIVE');
    const side = {value: '12', qualifier: 'CM'};
    loseAnswerTo('/listings/edit/form/FULFILMENT');
    return submitForm(
      {listingID: key, formType: 'FULFILMENT'},
      {
        attributesResponse: [{key: 'stock_size', serverData: null, data: [{value: '77'}]}],
        packages: [
          {length: side, breadth: side, height: side, weight: {value: '2', qualifier: 'KG'}},
        ],
        serverData: {listingId: key},
        ignoreWarnings: true,
        singleAttributeUpdate: false,
      },
    );
  },
});

test.each([
  ['hold already', 0],
  ['still hold after a sale', 1],
])('a stock that never arrived is not taken for what all warehouses %s', async (_, sold) => {
  const marketplace = await openMarketplace('demo');
  const listing = (await listingsWith('ACTIVE')).find(found => stockOf(found) > 1)!;
  const stock = stockOf(listing);
  const change = {listingId: listing.key, stock: stock - 1, stockBefore: stock + sold};
  marketplace.next({path: 'insightUpdate', lose: 'call'});
  const {error} = await putStock({...change, reason: 'Low', locationId: 'W1'});
  expect(error).toMatchObject({isLost: true});
});

showsOnReturn(changes, {
  'take listings off sale': {route: 'Listings', counts: ['Active, 109', 'Active, 107']},
  'sell at the recommended price': {
    route: 'Growth',
    find: () =>
      goTo('Growth', {
        screen: 'Zentiq',
        params: {initialTag: 'ALL', initialRecoType: 'price_recommendation'},
      }),
    counts: ['55', '54'],
  },
});
