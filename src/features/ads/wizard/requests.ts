import {type Campaign} from '@/kits/ads';
import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {getCampaignReqBody} from './campaignBody';
import {type AdGroupPriceInfo, type CampaignDraft, type Placement} from './records';

export const fetchMarrowinCampaignDetails = (id: string) =>
  MakeRequest<Campaign>({path: apiPath`pla/campaigns/marrowin/${id}`});

/** Sent once: a second one would be a second campaign. */
export const createCampaignAPI = (draft: CampaignDraft) =>
  MakeRequest<Campaign>({
    method: 'post',
    changes: 'ads',
    path: 'pla/campaigns/create',
    body: getCampaignReqBody(draft),
  });

export const updateCampaignAPI = (id: string, draft: CampaignDraft) =>
  MakeRequest<Campaign>({
    method: 'put',
    changes: 'ads',
    path: apiPath`pla/campaigns/update/${id}`,
    body: getCampaignReqBody(draft),
  });

export const fetchAdGroupPricing = (commodityIds: string[]) =>
  MakeRequest<{adGroupPriceList?: AdGroupPriceInfo[] | null}>({
    method: 'post',
    changes: 'nothing',
    path: 'pla/adGroups/pricing',
    body: {commodityIds, pricePivot: 'COMMODITY', time: new Date().toISOString()},
  });

export const getPLAPlacementsAPI = () =>
  MakeRequest<{placements?: Placement[] | null}>({path: 'pla/placements'});

/** The terms of advertising, and whether the seller has accepted them. */
export const fetchCheckTnCAccepted = () =>
  MakeRequest<Optional<{accepted: boolean; tnc: string}>>({path: 'pla/tnc/accept'});

export const submitTnCAccepted = () =>
  MakeRequest({method: 'post', changes: 'nobody sees', path: 'pla/tnc/accept'});
