import {type Area, type SellerCall} from '../../area';
import {listingsOf} from '../../shop/listings';
import {plainPictureAddress} from '../../shop/pictures';
import {type Insight, insightsOf, valueTags} from './records';
import {lossOf, replyOf} from './replies';
import {schema} from './schema';
import {update} from './update';

interface Filter {
  field_name: string;
  values?: string[];
}

interface Search {
  filter_by?: Filter[];
  group_by?: {grouping_name?: string; field_name: string}[];
  order_by?: {field_name: string}[];
}

interface SearchArguments {
  viewId: string;
  searchFilters?: Search;
  pagination?: {page_number: number; page_size: number};
}

/** The views that list advice begin with the letters of its kind. */
const kinds: Record<string, Insight['kind']> = {pr: 'price', ir: 'stock', cr: 'ads', sl: 'badge'};

const fields: Record<string, (insight: Insight) => string[]> = {
  tags: ({tags}) => tags,
  value_tags: insight => insight.valueTags,
  insight_super_type: ({superType}) => [superType],
  insight_sub_type: ({superType}) => [superType],
  category: ({listing}) => [listing.product.vertical],
  brand: ({listing}) => [listing.product.brand],
};

const matches = (insight: Insight, filters: Filter[] = []) =>
  filters.every(({field_name, values}) => {
    const found = fields[field_name]?.(insight);
    return !found || !values || found.some(value => values.includes(value));
  });

function countedBy(field: string, insights: Insight[]) {
  const counts = new Map<string, number>();
  for (const key of insights.flatMap(fields[field] ?? (() => []))) {
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  return [...counts].sort(([, one], [, other]) => other - one);
}

const labels: Record<string, [label: string, kind: Insight['kind']]> = {
  price_recommendation: ['Price', 'price'],
  inventory_recommendation: ['Stock', 'stock'],
  pla_recommendation: ['Ads', 'ads'],
  surelane_recommendation: ['Surelane', 'badge'],
};

/** What the marketplace advises the shop to do, and what becomes of the advice. */
export const insights: Area[] = [
  update,
  {
    schema,
    rootFields: {
      metrics_insightSearch(
        {viewId, searchFilters = {}, pagination}: SearchArguments,
        call: SellerCall,
      ) {
        const found = insightsOf(call.shop).filter(
          insight =>
            insight.kind === kinds[viewId.slice(0, 2)] && matches(insight, searchFilters.filter_by),
        );
        if (searchFilters.order_by?.[0]?.field_name === 'potential_loss') {
          found.sort((one, other) => lossOf(other) - lossOf(one));
        }
        const {page_number = 0, page_size = 20} = pagination ?? {};
        return {
          total_insights: found.length,
          insights_list: found
            .slice(page_number * page_size, (page_number + 1) * page_size)
            .map(insight => replyOf(insight, call)),
          aggregations: (searchFilters.group_by ?? []).map(({grouping_name, field_name}) => ({
            aggregation_name: grouping_name ?? field_name,
            buckets: countedBy(field_name, found).map(([key, count]) => ({
              key,
              label: key,
              aggregation_count: String(count),
            })),
          })),
        };
      },

      metrics_insightCount({searchFilters}: SearchArguments, {shop}: SellerCall) {
        const all = [{field_name: 'tags', values: ['ALL']}];
        const filters =
          searchFilters?.filter_by?.filter(({values}) => values?.[0] !== 'ALL') ?? all;
        return Object.entries(labels).map(([insight_type, [insight_label, kind]]) => ({
          insight_type,
          insight_label,
          count: insightsOf(shop).filter(
            insight => insight.kind === kind && (kind === 'badge' || matches(insight, filters)),
          ).length,
        }));
      },

      metrics_fetchPriceRecoConfig: (_: object, {shop, origin}: SellerCall) => ({
        valueTagsMeta: {
          valueTagsDisplayInfo: valueTags.map(tagKey => ({
            tagKey,
            displayName: names[tagKey],
            isEventTag: tagKey.endsWith('_event'),
            ovAppImageUrl: plainPictureAddress(listingsOf(shop)[0].product, origin),
            goodnessTexts: [
              {text: 'Buyers see your product first'},
              {text: 'Listings with this tag sell 1.4 times as much'},
            ],
            howToGetInfo: ['Accept the recommended price', 'Keep at least 5 pieces in stock'],
          })),
        },
      }),
    },
  },
];

const names: Record<string, string> = {
  SALE_PRICE_event: 'Sale Price',
  MOST_VIEWED: 'Most Viewed',
  LOW_RETURNS: 'Few Returns',
};
