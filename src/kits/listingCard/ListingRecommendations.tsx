import {StyleSheet} from 'react-native';
import {type ListingRecommendation} from '@/kits/listings';
import {useAction} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {Button} from '@/ui/buttons';
import {DividerComponent} from '@/ui/display';
import {rupees} from '@/ui/format';
import {createIcon} from '@/ui/icons';
import {trendingUp} from '@/ui/icons/drawings/trendingUp';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const PerformanceIcon = createIcon('PerformanceIcon', {
  path: trendingUp,
  fill: () => OvColors.Meadow,
});

type Words = (value: string) => string;

/** What each model promises of its price. */
const priceTexts: Readonly<Record<string, Words | undefined>> = {
  intramarket: value => `Win buy now by pricing at ${value}`,
  inventory_liquidation: value => `Clear high ageing inventory by pricing at ${value}`,
  zorbel_recommendation: value => `Increase sales at same settlement value by pricing at ${value}`,
  intermarket: value => `Price at ${value} to match competitive pricing across marketplaces`,
  pricing_indemand: value => `Recommendation to price the in-demand products at ${value}`,
  intravertical: value => `Price at ${value} to match competitive pricing for similar products`,
  listing_history: value => `Increase conversions by pricing at ${value}`,
};

const anyPrice: Words = value => `Recommended price : ${value}`;

function textOf({type, modelType, value}: ListingRecommendation): string | undefined {
  if (!modelType || value == null) return undefined;
  if (type === 'PRICING') return (priceTexts[modelType] ?? anyPrice)(rupees(value));
  return type === 'STOCK' ? `Recommended stock : ${value}` : undefined;
}

/** Ends once it was applied, or not. */
type Apply = (recommendation: ListingRecommendation) => Promise<void>;

export interface RecommendationHandlers {
  /** Without it the seller reads of a price, but can't apply it here. */
  onRecommendation?: Apply;
  /** Takes a recommended stock. */
  onStockRecommendation?: Apply;
}

interface ListingRecommendationsProps extends RecommendationHandlers {
  recommendations?: ListingRecommendation[] | null;
}

/** Prices and stock that would sell better, below a line of their own. */
export function ListingRecommendations({
  recommendations,
  onRecommendation,
  onStockRecommendation,
}: ListingRecommendationsProps) {
  const {enableReverseAPIChanges: hidesPrices} = useDCSConfig();
  const rows = (recommendations ?? []).flatMap(recommendation => {
    const isPrice = recommendation.type === 'PRICING';
    const text = textOf(recommendation);
    const apply = isPrice ? onRecommendation : onStockRecommendation;
    return text && !(isPrice && hidesPrices) ? {recommendation, text, apply} : [];
  });
  if (rows.length === 0) return null;
  return (
    <>
      <DividerComponent />
      {rows.map(({recommendation, text, apply}, index) => (
        <Row key={recommendation.key ?? index} spacing={8} style={styles.row}>
          <PerformanceIcon />
          <Flex>
            <Text color={OvColors.Meadow}>{text}</Text>
          </Flex>
          {apply && <ApplyButton about={text} apply={() => apply(recommendation)} />}
        </Row>
      ))}
    </>
  );
}

function ApplyButton({about, apply}: {about: string; apply: () => Promise<void>}) {
  const {busy, run} = useAction(apply);
  return (
    <Button
      variant="text"
      loading={busy}
      accessibilityLabel={`Apply: ${about}`}
      style={styles.apply}
      onPress={() => void run()}>
      Apply
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 44},
  apply: {minHeight: 44, justifyContent: 'center'},
});
