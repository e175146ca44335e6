import {type ReplyOf} from '@/runtime/graphql';
import {getUpdatedAtLWFilter, parseInsightImpactResponse} from './impact';
import {type GET_INSIGHT_TAGS, type GET_INSIGHT_BUCKETS} from './requests';
import {getStrategies} from './strategies';
import {formatTagsData} from './tabs';

interface Bucket {
  key: string;
  label: string;
  aggregation_count: string;
}

const bucket = (key: string, count: number, buckets: Bucket[] | null = null) => ({
  key,
  label: `The ${key}`,
  aggregation_count: String(count),
  sub_aggregation_name: null,
  buckets,
});

const hotDeal = {
  tagKey: 'hot_deal',
  displayName: 'Hot Deal',
  isEventTag: false,
  valueTagIcon: null,
  valueTagIconFallback: null,
};

test('strategies are counted over all product tags; value tags count that buyers know', () => {
  const tag = (...buckets: Bucket[]) => bucket('TAG', 1, buckets);
  const reply: ReplyOf<typeof GET_INSIGHT_BUCKETS> = {
    metrics_insightSearch: {
      aggregations: [
        {
          aggregation_name: 'tags-based',
          buckets: [
            tag(bucket('win_buy_now', 5), bucket('unknown', 9)),
            tag(bucket('competitive_pricing', 2), bucket('win_buy_now', 7)),
          ],
        },
        {
          aggregation_name: 'value-tag-based',
          buckets: [bucket('hot_deal', 3), bucket('nameless', 4)],
        },
      ],
    },
    metrics_fetchPriceRecoConfig: {
      valueTagsMeta: {valueTagsDisplayInfo: [{...hotDeal, id: hotDeal.tagKey}]},
    },
  };

  expect(getStrategies(reply)).toEqual([
    {
      key: 'value_tags',
      label: 'Get Value Tags',
      count: 3,
      valueTags: [{key: 'hot_deal', label: 'Hot Deal', count: 3}],
    },
    {key: 'ALL', label: 'All Pricing Strategies', count: 14},
    {key: 'win_buy_now', label: 'The win_buy_now', count: 12},
    {key: 'competitive_pricing', label: 'The competitive_pricing', count: 2},
  ]);
  expect(
    getStrategies({metrics_insightSearch: null, metrics_fetchPriceRecoConfig: null}),
  ).toMatchObject([{key: 'ALL', count: 0}]);
});

test.each([
  ['12', ['HIGH_IMPACT', 'ALL', 'NEW_PRODUCT']],
  ['0', ['ALL', 'NEW_PRODUCT']],
])('with %s recommendations of high impact the tabs are %s', (count, keys) => {
  const aggregations = [
    {
      aggregation_name: 'tags-based',
      buckets: [bucket('NON_MOVING', 8), bucket('NEW_PRODUCT', 2)],
    },
    {aggregation_name: 'impact-based', buckets: [bucket('true', Number(count))]},
  ];
  const reply: ReplyOf<typeof GET_INSIGHT_TAGS> = {metrics_insightSearch: {aggregations}};
  expect(formatTagsData(reply).map(({key}) => key)).toEqual(keys);
});

describe('the impact', () => {
  test.each([
    ['2026-12-17', '20261129', '20261206'],
    ['2026-12-19', '20261129', '20261206'],
    ['2026-12-20', '20261206', '20261213'],
  ])('on %s is that of the week from %s to %s', (today, from, to) => {
    jest.setSystemTime(new Date(`${today}T12:00:00`));
    expect(getUpdatedAtLWFilter()).toMatchObject({from, to});
  });

  test.each([
    [200, 250, 25],
    [200, 225, 13],
    [0, 40, 0],
  ])('of %d units before and %d after is a growth of %d%%', (before, after, growthPercentage) => {
    const aggregations = Object.entries({
      'seller-ids': 35,
      units_before_adoption: before,
      units_after_adoption: after,
    }).map(([aggregation_name, value]) => ({aggregation_name, buckets: null, value}));
    expect(parseInsightImpactResponse({metrics_insightSearch: {aggregations}})).toEqual({
      sellerCount: 35,
      growthPercentage,
    });
  });
});
