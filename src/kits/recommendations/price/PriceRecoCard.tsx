import {StyleSheet} from 'react-native';
import {type PageTracker} from '@/runtime/analytics';
import {useDCSConfig} from '@/runtime/remote';
import {ISSUE_STATUS} from '@/ui/display';
import {counted, rupees} from '@/ui/format';
import {ChevronRight, CloseIcon, EditIcon} from '@/ui/icons';
import {ask} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {productOf} from '../productOf';
import {RecoCard, type RecoLabel, type RecoLine} from '../RecoCard';
import {AverageSettlementValue} from './AverageSettlementValue';
import {type PriceReco, type ValueTagConfig} from './priceReco';
import {usePriceRecoTracker} from './tracking';
import {priceRecoTargets} from './trackingNames';
import {ValueTagsBottomSheet} from './valueTags/ValueTagsBottomSheet';

/** The strategy, and the first of the badges that the price would win. */
function getLabels(
  {insight_super_type_label: strategy, insight_attributes}: PriceReco,
  config?: ValueTagConfig,
  onValueTagClick?: (tag: string) => void,
): RecoLabel[] {
  const labels: RecoLabel[] = strategy ? [{name: strategy, type: 'STRATEGY'}] : [];
  const key = insight_attributes?.value_tags?.[0];
  const tag = key && config?.valueTagsDisplayInfo?.find(({tagKey}) => tagKey === key);
  if (!tag || !tag.displayName) return labels;
  return [
    ...labels,
    {
      name: `${tag.displayName}  ❯`,
      type: tag.isEventTag ? ISSUE_STATUS.SUCCESS : ISSUE_STATUS.WARN,
      icon: tag.valueTagIcon || tag.valueTagIconFallback,
      onClick: () => onValueTagClick?.(key),
    },
  ];
}

/** What a price would change, as far as its strategy tells. */
function getImpactAttributes({
  insight_super_type: strategy,
  impact_attributes,
  insight_attributes,
}: PriceReco): RecoLine[] {
  const sales = impact_attributes?.incremental_wrr;
  const value = typeof sales === 'number' ? Math.ceil(sales) : null;
  if (strategy === 'win_buy_now') return [{label: 'Estimated Weekly Sales', value}];
  if (strategy !== 'cart_and_wishlist_products') return [];
  return [
    {label: 'Potential Weekly Sales', value},
    {label: 'In Cart last week', value: insight_attributes?.clicks},
  ];
}

const unitsSold = (units?: number | null) =>
  typeof units === 'number' ? counted(units, 'unit') : null;

interface PriceRecoCardProps {
  data: PriceReco;
  pageTracker: PageTracker;
  /** What is known of the badges; without it none shows. */
  valueTagConfig?: ValueTagConfig;
  /** Only what the product is and sells for, as the head of a page about it. */
  summary?: boolean;
  showFullTitle?: boolean;
  actionInProgress?: boolean;
  onUpdatePress?: () => void;
  onAcceptPress?: () => void;
  onIgnorePress?: () => void;
}

/** A recommended price beside the present one, and what it would bring in. */
export function PriceRecoCard({
  data,
  pageTracker,
  valueTagConfig,
  summary = false,
  onUpdatePress = () => {},
  onAcceptPress = () => {},
  onIgnorePress = () => {},
  ...rest
}: PriceRecoCardProps) {
  const {enableReverseAPIChanges} = useDCSConfig();
  const trackEvent = usePriceRecoTracker(pageTracker);
  const {sku_id, stock, orvanta_selling_price, units_sale_of_product} =
    data.enriched_attributes ?? {};

  const explainTag = async (tag: string) => {
    const {OPENED, CLOSED} = priceRecoTargets.VALUE_TAGS_POP_UP;
    trackEvent(OPENED, 'Value tag badge', 'Value tag Modal Open', 'CLICK', {'Value Tag': tag});
    await ask(close => (
      <ValueTagsBottomSheet currentTag={tag} trackEvent={trackEvent} closeAction={() => close()} />
    ));
    trackEvent(CLOSED, 'Value tag bottom sheet', 'Value tag Modal Closed', 'CLICK');
  };

  const prices: RecoLine[] = summary
    ? [{label: 'Current Listing Price', value: rupees(orvanta_selling_price)}]
    : [
        {
          label: 'Recommended Price',
          value: (
            <Text>
              <Text color={OvColors.Gray5} style={{textDecorationLine: 'line-through'}}>
                {rupees(orvanta_selling_price)}
              </Text>
              <Text fontWeight="700"> {rupees(data.insight_attributes?.recommended_osp)} </Text>
            </Text>
          ),
        },
        {
          label: enableReverseAPIChanges ? 'Recommended Settlement' : 'Avg Settlement',
          value: (
            <AverageSettlementValue
              pageTracker={pageTracker}
              averageSettlementData={data.average_settlement_calc_attributes}
              onAcceptPress={onAcceptPress}
            />
          ),
        },
      ];
  return (
    <RecoCard
      {...rest}
      style={summary && styles.head}
      onPress={summary ? undefined : onUpdatePress}
      {...productOf(data)}
      labels={getLabels(data, valueTagConfig, tag => void explainTag(tag))}
      lineItems={[
        {label: 'SKU ID', value: sku_id},
        {label: 'Stock', value: stock},
        ...prices,
        ...getImpactAttributes(data),
        {label: 'Last 30 days sales', value: unitsSold(units_sale_of_product)},
      ]}
      actions={
        summary
          ? []
          : [
              {label: 'Ignore', Icon: CloseIcon, onPress: onIgnorePress},
              {label: 'Edit', Icon: EditIcon, onPress: onUpdatePress},
              {label: 'Accept', Icon: ChevronRight, primary: true, onPress: onAcceptPress},
            ]
      }
    />
  );
}

// Flush with the page's edges.
const styles = StyleSheet.create({head: {borderWidth: 0, borderBottomWidth: 1, borderRadius: 0}});
