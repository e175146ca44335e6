import {useAppNavigator} from '@/shell/navigation';
import {RecoList, type RecoListProps} from '../RecoList';
import {priceInsights} from './priceInsights';
import {PriceRecoCard} from './PriceRecoCard';
import {priceRecoPageTracker} from './tracking';
import {usePriceRecoActions} from './usePriceRecoActions';

/** The recommended prices for a cohort, in the growth centre and beside the listings. */
export function PriceRecoList(props: RecoListProps) {
  const {tag, tracker} = props;
  const [, {goToGrowth}] = useAppNavigator();
  const {screenName} = tracker.getInfo();
  const place = {'App Name': screenName, 'Product Category Tab': tag};
  const price = usePriceRecoActions({
    trackingMeta: {...place, 'App Screen': screenName === 'Growth' ? 'Zentiq' : 'Listings'},
    openDetails: (data, {handleAccept, handleIgnore}) =>
      goToGrowth({
        screen: 'PriceRecoDetails',
        params: {
          data,
          onAccept: handleAccept,
          onIgnore: handleIgnore,
          recoListPageTracker: tracker,
          initTrackingMeta: {...place, Source: 'price-reco-card'},
        },
      }),
  });
  return (
    <RecoList
      {...props}
      kind={priceInsights}
      renderCard={({insight, isBusy, actions}) => (
        <PriceRecoCard
          data={insight}
          pageTracker={priceRecoPageTracker}
          actionInProgress={isBusy}
          onAcceptPress={() => price.accept(insight, actions)}
          onIgnorePress={() => price.ignore(insight, actions)}
          onUpdatePress={() => price.edit(insight, actions)}
        />
      )}
    />
  );
}
