import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {type AdGroup, useSelectedListings} from '@/kits/ads';
import {adsInsights, removeInsights} from '@/kits/recommendations';
import {useReturn} from '@/runtime/renewal';
import {useAppNavigator} from '@/shell/navigation';
import {closeGap} from '@/ui/lists';
import {snackbar} from '@/ui/overlays';

/** For the seller to see which cards leave. */
const LOOKING_TIME = 500;

/** Has the picked listings reviewed, and begins a campaign with what the seller confirms there. */
export function useCampaignHandover() {
  const navigation = useNavigation();
  const [, {goToGrowth, goToPLA}] = useAppNavigator();
  const [, {clearList}] = useSelectedListings();
  const confirmed = useRef<AdGroup[]>(undefined);

  useReturn(() => {
    const adGroups = confirmed.current;
    confirmed.current = undefined;
    if (!adGroups) return;
    const ids = adGroups.flatMap(({listingIds}) => listingIds);
    closeGap();
    removeInsights(adsInsights, ids);
    setTimeout(() => {
      // Whoever has gone on to something else finds the listings still picked.
      if (!navigation.isFocused()) return;
      clearList();
      goToPLA({
        screen: 'PLACreateCampaign',
        params: {
          adGroups,
          onSuccess: () =>
            snackbar.show({text: 'Ads Campaign created successfully', variant: 'positive'}),
        },
      });
    }, LOOKING_TIME);
  });

  return () =>
    goToGrowth({
      screen: 'PLAReviewSelectedListings',
      params: {flow: 'ZT', onSubmit: adGroups => void (confirmed.current = adGroups)},
    });
}
