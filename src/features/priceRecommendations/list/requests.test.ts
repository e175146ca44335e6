import {openMarketplace} from '@test/openMarketplace';
import {GET_INSIGHTS, insightFilters as variables} from '@/kits/insightSearch';
import {graphQLClient} from '@/runtime/graphql';
import {GET_INSIGHT_BUCKETS} from './requests';

test('the list of recommended prices takes nothing from what home and growth have counted', async () => {
  await openMarketplace('demo');
  const {data} = await graphQLClient.query({query: GET_INSIGHTS, variables});
  await graphQLClient.query({query: GET_INSIGHT_BUCKETS, variables: {viewId: variables.viewId}});
  expect(graphQLClient.readQuery({query: GET_INSIGHTS, variables})).toEqual(data);
});
