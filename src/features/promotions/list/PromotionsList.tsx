import {useState} from 'react';
import {GQLPaginatedList, useGQLPaginatedQuery} from '@/kits/pagedList';
import {useAppNavigator} from '@/shell/navigation';
import {ModalDrawer} from '@/ui/overlays';
import {targets, tracker} from '../home/targets';
import {ParticipationDrawer} from './ParticipationDrawer';
import {PromotionCard, PromotionCardLoader} from './PromotionCard';
import {offers} from './requests';

export type OffersFilter = Parameters<typeof offers.fetchPage>[1];

/** The offers of one chip, page by page. */
export function PromotionsList({filter}: {filter: OffersFilter}) {
  const list = useGQLPaginatedQuery(offers);
  const [, {goToPromotions}] = useAppNavigator();
  // Its content stays while the drawer slides away.
  const [drawer, setDrawer] = useState<{offerId: string; isOpen: boolean}>();

  const openDetails = (offerId: string) =>
    goToPromotions({screen: 'PromotionDetail', params: {offerId}});
  /** A late answer closes only the drawer that it was asked in. */
  const close = (offerId: string) =>
    setDrawer(current => (current?.offerId === offerId ? {offerId, isOpen: false} : current));

  return (
    <>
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
              participate={() => setDrawer({offerId, isOpen: true})}
            />
          );
        }}
      />
      <ModalDrawer
        isActive={drawer?.isOpen ?? false}
        closeDrawer={() => drawer && close(drawer.offerId)}
        DrawerComponent={
          drawer && (
            <ParticipationDrawer
              key={drawer.offerId}
              offerId={drawer.offerId}
              close={() => close(drawer.offerId)}
            />
          )
        }
      />
    </>
  );
}
