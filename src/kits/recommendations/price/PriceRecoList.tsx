import {useAppNavigator} from '@/shell/navigation';
import {RecoList, type RecoListProps} from '../RecoList';
import {priceInsights} from './priceInsights';
import {usePriceRecoCards} from './usePriceRecoCards';

/** The recommended prices for a cohort, in the growth centre and beside the listings. */
export function PriceRecoList(props: RecoListProps) {
  const {tag, tracker} = props;
  const [, {goToGrowth}] = useAppNavigator();
  const {screenName} = tracker.getInfo();
  const place = {'App Name': screenName, 'Product Category Tab': tag};
  const cards = usePriceRecoCards({
    tag,
    trackingMeta: {...place, 'App Screen': screenName === 'Growth' ? 'Zentiq' : 'Listings'},
    openDetails: price =>
      goToGrowth({
        screen: 'PriceRecoDetails',
        params: {...price, initTrackingMeta: {...place, Source: 'price-reco-card'}},
      }),
  });
  return <RecoList {...props} {...cards} kind={priceInsights} />;
}
