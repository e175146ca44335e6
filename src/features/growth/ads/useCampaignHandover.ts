import {type AdGroup, useSelectedListings} from '@/kits/ads';
import {useAppNavigator} from '@/shell/navigation';
import {snackbar} from '@/ui/overlays';

/**
 * Has the picked listings reviewed, and begins a campaign with what the seller confirms there. Whoever
 * leaves it before it runs finds the advice and the choice as they were.
 */
export function useCampaignHandover() {
  const [, {goToGrowth, goToPLA}] = useAppNavigator();
  const [, {clearList}] = useSelectedListings();

  const tellCreated = () => {
    clearList();
    snackbar.show({text: 'Ads Campaign created successfully', variant: 'positive'});
  };
  const beginCampaign = (adGroups: AdGroup[]) =>
    goToPLA({screen: 'PLACreateCampaign', params: {adGroups, onSuccess: tellCreated}});
  return () =>
    goToGrowth({
      screen: 'PLAReviewSelectedListings',
      params: {flow: 'ZT', onSubmit: beginCampaign},
    });
}
