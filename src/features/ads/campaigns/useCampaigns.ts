import {useState} from 'react';
import {type Campaign, type CampaignStatus} from '@/kits/ads';
import {type PageTracker} from '@/runtime/analytics';
import {usePaginationReq} from '@/runtime/net';
import {useLatest} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {campaignList, fetchCampaignsList} from './requests';
import {targets} from './targets';

/** The campaigns of one status or of all, and the way into each. */
export function useCampaigns(tracker: PageTracker, q?: string) {
  const list = usePaginationReq(fetchCampaignsList, campaignList);
  const [status, setStatus] = useState<CampaignStatus>();
  const params = {status, q};
  const latestParams = useLatest(params);
  const [, {goToPLA}] = useAppNavigator();

  const refresh = () => void list.actions.refresh(latestParams.current);
  const open = (campaign: Campaign) => {
    tracker.target(targets.CampaignCard).click();
    const {id} = campaign.campaignInfo;
    goToPLA({
      screen: 'PLACampaignDetails',
      params: {
        campaignId: id,
        campaignDetails: campaign,
        onDelete: () => list.actions.removeItem(id),
        onStatusUpdate: refresh,
      },
    });
  };
  return {list, params, status, setStatus, refresh, open};
}
