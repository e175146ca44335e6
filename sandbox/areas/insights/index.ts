import {staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {isOpen} from '../../market';
import {pageOf} from '../../paging';
import {adoptionOf} from './adoption';
import {type Insight, insightsOf, valueTags} from './records';
import {lossOf, replyOf} from './replies';
import {schema} from './schema';
import {bucketsOf, matches, type Search} from './search';
import {sellerViews} from './sellerViews';
import {settlement} from './settlement';
import {update} from './update';

interface SearchArguments {
  viewId: string;
  searchFilters?: Search;
  pagination?: {page_number: number; page_size: number};
}

/** The views that list advice begin with the letters of its kind. */
const kinds: Record<string, Insight['kind']> = {pr: 'price', ir: 'stock', cr: 'ads', sl: 'badge'};

const labels: Record<string, [label: string, kind: Insight['kind']]> = {
  price_recommendation: ['Price', 'price'],
  inventory_recommendation: ['Stock', 'stock'],
  pla_recommendation: ['Ads', 'ads'],
  surelane_recommendation: ['Loyvia', 'badge'],
};

/** What the marketplace advises the shop to do, and what becomes of the advice. */
export const insights: Area[] = [
  update,
  settlement,
  {
    schema,
    rootFields: {
      metrics_insightSearch(
        {viewId, searchFilters = {}, pagination}: SearchArguments,
        call: SellerCall,
      ) {
        const {filter_by = [], group_by = [], order_by} = searchFilters;
        if (viewId === 'pr.insight_history_attribute_view') return adoptionOf(filter_by);
        const ofSeller = sellerViews[viewId];
        if (ofSeller) {
          const buckets = isOpen(call.shop) ? ofSeller(call.shop) : [];
          return {aggregations: [{aggregation_name: 'model-based', buckets}]};
        }

        const found = insightsOf(call.shop).filter(
          insight => insight.kind === kinds[viewId.slice(0, 2)] && matches(insight, filter_by),
        );
        if (order_by?.[0]?.field_name === 'potential_loss') {
          found.sort((one, other) => lossOf(call.shop, other) - lossOf(call.shop, one));
        }
        const {page_number = 0, page_size = 20} = pagination ?? {};
        return {
          total_insights: found.length,
          insights_list: pageOf(found, page_number + 1, page_size).rows.map(insight =>
            replyOf(insight, call),
          ),
          aggregations: group_by.map(group => ({
            aggregation_name: group.grouping_name ?? group.field_name,
            buckets: bucketsOf(group, found),
          })),
          meta_data: group_by.map(group => ({
            key: group.field_name,
            label: group.field_name.replace(/^./, first => first.toUpperCase()),
            value: bucketsOf(group, found).map(({key}) => key),
          })),
        };
      },

      metrics_insightCount({searchFilters}: SearchArguments, {shop}: SellerCall) {
        const filters = searchFilters?.filter_by?.filter(({values}) => values?.[0] !== 'ALL');
        return Object.entries(labels).map(([insight_type, [insight_label, kind]]) => ({
          insight_type,
          insight_label,
          count: insightsOf(shop).filter(
            insight => insight.kind === kind && (kind === 'badge' || matches(insight, filters)),
          ).length,
        }));
      },

      metrics_fetchPriceRecoConfig: (_: object, {origin}: SellerCall) => ({
        valueTagsMeta: {
          valueTagsDisplayInfo: Object.entries(valueTags).map(([tagKey, displayName]) => ({
            tagKey,
            displayName,
            isEventTag: tagKey.endsWith('_event'),
            ovAppImageUrl: `${staticHost(origin)}/tags/${tagKey}.png`,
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
