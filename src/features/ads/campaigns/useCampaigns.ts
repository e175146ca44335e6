import {useState} from 'react';
import {type Campaign} from '@/kits/ads';
import {type PageTracker} from '@/runtime/analytics';
import {usePaginationReq} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {type CampaignStatus} from '../shared/campaignStatus';
import {fetchCampaignsList, joinCampaigns} from './requests';
import {targets} from './targets';

/** The campaigns of one status or of all, and the way into each. */
export function useCampaigns(tracker: PageTracker, q?: string) {
  const list = usePaginationReq(fetchCampaignsList, {concatenator: joinCampaigns});
  const [status, setStatus] = useState<CampaignStatus>();
  const [, {goToPLA}] = useAppNavigator();

  const open = (campaign: Campaign) => {
    tracker.target(targets.CampaignCard).click();
    const campaignId = campaign.campaignInfo.id;
    goToPLA({screen: 'PLACampaignDetails', params: {campaignId, campaignDetails: campaign}});
  };
  return {tracker, list, params: {status, q}, setStatus, open};
}
