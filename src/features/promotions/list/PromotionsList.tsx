import {GQLPaginatedList, useGQLPaginatedQuery} from '@/kits/pagedList';
import {useAppNavigator} from '@/shell/navigation';
import {ask} from '@/ui/overlays';
import {targets, tracker} from '../home/targets';
import {ParticipationDrawer} from './ParticipationDrawer';
import {PromotionCard, PromotionCardLoader} from './PromotionCard';
import {offers} from './requests';

export type OffersFilter = Parameters<typeof offers.fetchPage>[1];

/** The offers of one chip, page by page. */
export function PromotionsList({filter}: {filter: OffersFilter}) {
  const list = useGQLPaginatedQuery(offers);
  const [, {goToPromotions}] = useAppNavigator();

  const openDetails = (offerId: string) =>
    goToPromotions({screen: 'PromotionDetail', params: {offerId}});
  return (
    <GQLPaginatedList
      {...list}
      params={filter}
      LoaderComponent={PromotionCardLoader}
      renderItem={({item: offer}) => {
        const {offerId, offerStatus} = offer;
        return offerStatus === 'DISABLED' ? null : (
          <PromotionCard
            offer={offer}
            onPress={() => {
              tracker.target(targets.PROMOTION_DETAIL).click();
              openDetails(offerId);
            }}
            openDetails={() => openDetails(offerId)}
            participate={() =>
              void ask(close => <ParticipationDrawer offerId={offerId} close={close} />)
            }
          />
        );
      }}
    />
  );
}
