import {
  growthTargets,
  productOf,
  RecoCard,
  RecoList,
  type RecoListProps,
  surelaneInsights,
} from '@/kits/recommendations';
import {rupees} from '@/ui/format';
import {useSurelaneRecoActions} from './useSurelaneRecoActions';

/** The products that could have the badge of quality. */
export function SurelaneRecoList(props: RecoListProps) {
  const {tag, tracker} = props;
  const {programme, cards, optIn} = useSurelaneRecoActions(tag, () =>
    tracker.target(`${tag}_${growthTargets.addToSurelane}`).click(),
  );
  return (
    <RecoList
      {...props}
      kind={surelaneInsights}
      actions={cards}
      renderCard={(insight, isBusy) => {
        const {sku_id, stock, orvanta_selling_price} = insight.insight_attributes ?? {};
        return (
          <RecoCard
            {...productOf(insight)}
            lineItems={[
              {label: 'SKU ID', value: sku_id},
              {label: 'Stock', value: stock ?? '--'},
              {label: 'Listing Price', value: rupees(orvanta_selling_price)},
            ]}
            actions={[
              {
                label: `ADD TO ${programme.toUpperCase()}`,
                primary: true,
                onPress: () => void optIn(insight.entity_id),
              },
            ]}
            actionInProgress={isBusy}
          />
        );
      }}
    />
  );
}
