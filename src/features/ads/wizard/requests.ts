import isEqual from 'fast-deep-equal';
import {type Campaign} from '@/kits/ads';
import {apiPath, dataOf, MakeRequest, type Optional, readWith} from '@/runtime/net';
import {fetchCampaignsList} from '../campaigns/requests';
import {toggle} from '../shared/toggle';
import {draftOf, getCampaignReqBody} from './campaignBody';
import {type AdGroupPriceInfo, type CampaignDraft, type Placement} from './records';

export const fetchMarrowinCampaignDetails = async (id: string) =>
  readWith(
    await MakeRequest<Campaign>({path: apiPath`pla/campaigns/marrowin/${id}`}),
    'campaignInfo',
  );

/** To compare: ids are the server's, and what is empty it may leave out. */
const contentOf = (sent: object): string =>
  JSON.stringify(sent, (name, value: unknown) =>
    name === 'id' || value == null || isEqual(value, []) ? undefined : value,
  );

/** Whether the server has all that the seller has set. */
export const isSaved = (draft: CampaignDraft, saved = draft.saved): boolean =>
  !!saved && contentOf(getCampaignReqBody(draftOf(saved))) === contentOf(getCampaignReqBody(draft));

/** Of the drafts with that name the one that begins at the same moment is this one. */
async function findCreated(draft: CampaignDraft): Promise<Campaign | false> {
  const infoOf = (campaign: CampaignDraft) => contentOf(getCampaignReqBody(campaign).campaignInfo);
  const found = dataOf(await fetchCampaignsList(1, {status: 'DRAFT', q: draft.name}));
  for (const {campaignInfo} of found.campaignV2Responses ?? []) {
    const saved = dataOf(await fetchMarrowinCampaignDetails(campaignInfo.id));
    if (infoOf(draftOf(saved)) === infoOf(draft)) return saved;
  }
  return false;
}

export const createCampaign = (draft: CampaignDraft) =>
  MakeRequest<Campaign>({
    method: 'post',
    changes: 'ads',
    path: 'pla/campaigns/create',
    body: getCampaignReqBody(draft),
    isDone: () => findCreated(draft),
  });

export const updateCampaign = (id: string, draft: CampaignDraft) =>
  MakeRequest<Campaign>({
    method: 'put',
    changes: 'ads',
    path: apiPath`pla/campaigns/update/${id}`,
    body: getCampaignReqBody(draft),
    async isDone() {
      const saved = dataOf(await fetchMarrowinCampaignDetails(id));
      return isSaved(draft, saved) && saved;
    },
  });

const hasBegun = async (id: string): Promise<boolean> =>
  dataOf(await fetchMarrowinCampaignDetails(id)).campaignInfo.status !== 'DRAFT';

/**
 * Starts a campaign, or what was changed in it, and takes from the wallet what hasn't been paid for that.
 * Nothing tells of a running one whether this was done, but to do it twice costs nothing more.
 */
export const commitCampaign = ({campaignInfo: {id, status}}: Campaign) =>
  toggle(
    'CAMPAIGN',
    {id, action: 'COMMIT'},
    'Something went wrong. Please try again later',
    status === 'DRAFT' ? () => hasBegun(id) : undefined,
  );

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
  MakeRequest({
    method: 'post',
    changes: 'nobody sees',
    path: 'pla/tnc/accept',
    isDone: async () => dataOf(await fetchCheckTnCAccepted()).accepted === true,
  });
