import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchWay} from '@test/watchWay';
import {measureInWindow} from '@/ui/layout/measureInWindow';
import {PriceRecoWidget} from './PriceRecoWidget';

jest.mock('@/ui/layout/measureInWindow');

const counted = (...buckets: [key: string, aggregation_count: string][]) => ({
  aggregations: [
    {
      aggregation_name: 'model-based',
      buckets: buckets.map(([key, aggregation_count]) => ({
        aggregation_count,
        buckets: null,
        key,
        label: null,
        sub_aggregation_name: null,
      })),
    },
  ],
});

test('each kind of price recommendation has its count and opens its own list, new products first', async () => {
  jest.mocked(measureInWindow).mockResolvedValue({x: 0, y: 0, width: 390, height: 0});
  const marketplace = await openMarketplace('demo');
  marketplace.next({
    path: 'GetInsightBuckets',
    body: {
      data: {
        metrics_insightSearch: counted(
          ['win_buy_now', '12'],
          ['of_a_later_version', '4'],
          ['zorbel_recommendation', '0'],
        ),
        newProductsApModelCount: counted(['best_price_similar_products', '3']),
        valueTagsCount: null,
        metrics_fetchPriceRecoConfig: null,
      },
    },
  });
  renderFeature('Homepage', PriceRecoWidget);
  await screen.findByText('Get sales on your new selection');
  expect(screen.getAllByText(/./).map(({props}) => props.children)).toEqual([
    'Price Recommendations',
    'NEW',
    '3',
    'Get sales on your new selection',
    '12',
    'Win Buy Now for your listings.',
    '0',
    'Get same settlement on listings',
  ]);

  const way = watchWay();
  const opened = (title: string) => {
    fireEvent.press(screen.getByText(title));
    return way();
  };
  expect(opened('Get sales on your new selection')).toMatchObject({
    name: 'PriceRecommendations',
    params: {params: {insightTag: 'NEW_PRODUCT', defaultModel: 'best_price_similar_products'}},
  });
  expect(opened('Win Buy Now for your listings.')).toMatchObject({
    params: {params: {insightTag: 'ALL', defaultModel: 'win_buy_now'}},
  });
});
