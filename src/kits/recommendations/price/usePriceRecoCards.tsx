import {useAppNavigator} from '@/shell/navigation';
import {type CardsOf} from '../RecoCards';
import {type PriceReco, type ValueTagConfig} from './priceReco';
import {PriceRecoCard} from './PriceRecoCard';
import {priceRecoPageTracker, usePriceRecoTrackingContext} from './tracking';
import {type PriceRecoOptions, usePriceRecoActions} from './usePriceRecoActions';

interface Options extends Partial<PriceRecoOptions> {
  showFullTitle?: boolean;
  valueTagConfig?: ValueTagConfig;
}

/** Draws the cards of a list of recommended prices, with all that sellers do about them. */
export function usePriceRecoCards({
  showFullTitle,
  valueTagConfig,
  ...options
}: Options = {}): CardsOf<PriceReco> {
  const [, {goToPriceRecommendations}] = useAppNavigator();
  const meta = usePriceRecoTrackingContext();
  const price = usePriceRecoActions({
    openDetails: price =>
      goToPriceRecommendations({
        screen: 'RecoDetails',
        params: {...price, valueTagConfig, initTrackingMeta: meta.get()},
      }),
    ...options,
  });
  return {
    actions: price.cards,
    renderCard: (insight, isBusy) => (
      <PriceRecoCard
        data={insight}
        pageTracker={priceRecoPageTracker}
        showFullTitle={showFullTitle}
        valueTagConfig={valueTagConfig}
        actionInProgress={isBusy}
        onAcceptPress={() => price.accept(insight)}
        onIgnorePress={() => price.ignore(insight)}
        onUpdatePress={() => price.edit(insight)}
      />
    ),
  };
}
