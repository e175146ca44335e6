import isEqual from 'fast-deep-equal';
import {type Campaign} from '@/kits/ads';
import {apiPath, dataOf, MakeRequest, type Optional, readWith} from '@/runtime/net';
import {whileChanging} from '@/runtime/renewal';
import {fetchCampaignsList} from '../campaigns/requests';
import {readDate} from '../shared/dates';
import {toggle} from '../shared/toggle';
import {draftOf, getCampaignReqBody, isDraftCampaign} from './campaignBody';
import {type AdGroupPriceInfo, type CampaignDraft, type Placement} from './records';

export const fetchMarrowinCampaignDetails = async (id: string) =>
  readWith(
    await MakeRequest<Campaign>({path: apiPath`pla/campaigns/marrowin/${id}`}),
    'campaignInfo',
  );

/** To compare: ids are the server's, what is empty it may leave out, and moments it keeps to the second. */
const textOf = (sent: object): string =>
  JSON.stringify(sent, (name, value: unknown) => {
    if (name === 'id' || value == null || isEqual(value, [])) return undefined;
    if (typeof value !== 'string') return value;
    return name === 'startDate' || name === 'endDate' ? readDate(value).unix() : value.trim();
  });

/** All that the seller has set. */
export const contentOf = (draft: CampaignDraft): string => textOf(getCampaignReqBody(draft));

/** Whether the server has it. */
export const isSaved = (draft: CampaignDraft, saved = draft.saved): boolean =>
  !!saved && contentOf(draftOf(saved)) === contentOf(draft);

/** Whether the server still has what the seller was changing, or has sent since, and not begun it. */
export function isUnchanged(draft: CampaignDraft, newest?: Campaign): boolean {
  const {saved, sent = []} = draft;
  if (!saved || !newest) return !saved && !newest;
  const now = draftOf(newest);
  return (
    isDraftCampaign(now) === isDraftCampaign(draft) &&
    [contentOf(draftOf(saved)), ...sent].includes(contentOf(now))
  );
}

type CampaignBody = ReturnType<typeof getCampaignReqBody>;

/** Of the drafts with that name the one that begins at the same moment is this one. */
async function findCreated({campaignInfo: sent}: CampaignBody): Promise<Campaign | false> {
  const found = dataOf(await fetchCampaignsList(1, {status: 'DRAFT', q: sent.name.trim()}));
  const campaigns = await Promise.all(
    (found.campaignV2Responses ?? []).map(({campaignInfo: {id}}) =>
      fetchMarrowinCampaignDetails(id),
    ),
  );
  const isSent = (saved: Campaign) =>
    textOf(getCampaignReqBody(draftOf(saved)).campaignInfo) === textOf(sent);
  return campaigns.map(dataOf).find(isSent) ?? false;
}

/**
 * What an earlier try has made after all is changed, and not made again: `takeOver` hears of it before.
 */
export const createCampaign = (draft: CampaignDraft, takeOver?: (made: Campaign) => unknown) =>
  MakeRequest<Campaign>({
    method: 'post',
    changes: 'ads',
    path: 'pla/campaigns/create',
    body: getCampaignReqBody(draft),
    once: {
      name: `campaign/${draft.wizard}`,
      // No campaign from before has its start.
      look: async () => true,
      isDone: (_, sent: CampaignBody) => findCreated(sent),
      question: (_, {campaignInfo}: CampaignBody) =>
        `“${campaignInfo.name.trim()}” may have been saved already. Save another campaign?`,
      isRetry: true,
      amend(made) {
        takeOver?.(made);
        return updateCampaign(made.campaignInfo.id, draft);
      },
    },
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

/**
 * Starts a campaign, or what was changed in it, and takes from the wallet what hasn't been paid for that.
 * To do it twice costs nothing more.
 */
export function commitCampaign({campaignInfo: {id, status, budget, grossBudget}}: Campaign) {
  const readInfo = async () => dataOf(await fetchMarrowinCampaignDetails(id)).campaignInfo;
  const hasBegun = async () => (await readInfo()).status === 'SERVICEABLE';
  const isPaid = async () => Number((await readInfo()).grossBudget) >= Number(budget);
  const isRaised = Number(budget) > Number(grossBudget);
  // Of other changes in a running campaign nothing tells.
  const isDone = status === 'DRAFT' ? hasBegun : isRaised ? isPaid : undefined;
  return whileChanging(['ads'], () => toggle('CAMPAIGN', {id, action: 'COMMIT'}, isDone));
}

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
    changes: 'ads',
    path: 'pla/tnc/accept',
    isDone: async () => dataOf(await fetchCheckTnCAccepted()).accepted === true,
  });
