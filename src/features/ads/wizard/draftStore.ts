import {type AdGroup, type Campaign, type CostModel} from '@/kits/ads';
import {type RequestError, type RequestResult} from '@/runtime/net';
import {createStore, onUserReset, useStore} from '@/runtime/storage';
import {latestCall} from '@/runtime/util';
import {withPrices} from './bids';
import {adGroupsOf, draftOf, isSameKind, newDraft, resumedDraft} from './campaignBody';
import {type CampaignDraft, type Placement, type Prices} from './records';
import {fetchAdGroupPricing, getPLAPlacementsAPI} from './requests';

interface Shared<Data> {
  loading: boolean;
  error: RequestError | null;
  /** Stays while it is asked for again. */
  data: Data | null;
}

interface Wizard {
  /** Null while no campaign is being made or changed. */
  draft: CampaignDraft | null;
  /** When the seller wrote what an earlier visit has left of it. */
  unsentSince?: number;
  prices: Shared<Prices>;
  placements: Shared<readonly Placement[]>;
}

const idle = {loading: false, error: null, data: null};
const closed: Wizard = {draft: null, prices: idle, placements: idle};

/** One draft for all the screens that a campaign is made on. */
const wizard = createStore<Wizard>(closed);

const change = (next: (draft: CampaignDraft) => Partial<CampaignDraft>) =>
  wizard.setState(({draft}) => ({draft: draft && {...draft, ...next(draft)}}));

/** Lays the prices that are known over the ad groups. */
const reprice = (isReset = false) =>
  change(({adGroups, costModel}) => {
    const {prices, placements} = wizard.getState();
    const known = {costModel, prices: prices.data, placements: placements.data, isReset};
    return {adGroups: adGroups && withPrices(adGroups, known)};
  });

/** Whichever screen asked: the newest answer counts, and it ends the loading. */
function sharedRequest<Name extends 'prices' | 'placements', Args extends unknown[], Body>(
  name: Name,
  request: (...args: Args) => Promise<RequestResult<Body>>,
  read: (body: Body) => Wizard[Name]['data'],
) {
  const calls = latestCall();
  onUserReset(calls.cancel);
  const set = (state: Partial<Shared<unknown>>) =>
    wizard.setState(before => ({[name]: {...before[name], error: null, ...state}}));
  return async (...args: Args) => {
    const call = calls.begin();
    set({loading: true});
    const {data, error} = await request(...args);
    if (!calls.isCurrent(call)) return;
    const known = data && read(data);
    if (known) set({loading: false, data: known});
    else set({loading: false, error: error ?? {}});
    reprice();
  };
}

const fetchPrices = sharedRequest('prices', fetchAdGroupPricing, ({adGroupPriceList: list}) =>
  list ? Object.fromEntries(list.map(price => [String(price.commodityId), price])) : null,
);
const fetchPlacements = sharedRequest(
  'placements',
  getPLAPlacementsAPI,
  ({placements}) => placements ?? null,
);

onUserReset(() => wizard.setState(closed, true));

function loadPrices() {
  const {draft, placements} = wizard.getState();
  if (!placements.data && !placements.loading) void fetchPlacements();
  const ids = (draft?.adGroups ?? []).map(({commodityId}) => String(commodityId));
  if (ids.length > 0) void fetchPrices(ids);
}

const begin = (draft: CampaignDraft, unsentSince?: number) => {
  wizard.setState({draft, unsentSince});
  loadPrices();
};

const told = (adGroup: AdGroup): Partial<AdGroup> =>
  Object.fromEntries(Object.entries(adGroup).filter(([, value]) => value != null));

const sameKind = (adGroups: AdGroup[] = [], adGroup: AdGroup) =>
  adGroups.find(other => isSameKind(other, adGroup));

export const draftActions = {
  beginNew: (adGroups?: AdGroup[]) => begin(newDraft(adGroups)),
  beginEdit: (campaign: Campaign) => begin(draftOf(campaign)),
  resume: (kept: CampaignDraft, since?: number, saved?: Campaign) =>
    begin(resumedDraft(kept, saved), since),
  end: () => wizard.setState({draft: null}),

  set: (values: Partial<Omit<CampaignDraft, 'costModel' | 'adGroups'>>) => change(() => values),
  setCostModel(costModel: CostModel) {
    if (wizard.getState().draft?.costModel === costModel) return;
    change(() => ({costModel}));
    reprice(true);
  },
  /**
   * With other listings: their prices are asked for. What the draft has for a kind of product already,
   * such as its bids, limit and id, it keeps. True where a kind is new, and begins with the usual bid.
   */
  setAdGroups(adGroups: AdGroup[]): boolean {
    const before = getDraft()?.adGroups;
    change(() => ({
      adGroups: adGroups.map(adGroup => ({
        ...adGroup,
        ...sameKind(before, adGroup),
        ...told(adGroup),
      })),
    }));
    loadPrices();
    return adGroups.some(adGroup => !sameKind(before, adGroup));
  },
  /** As the seller has set them: nothing of them is from an earlier visit any more. */
  setAdGroupsOnly(adGroups: AdGroup[]) {
    wizard.setState({unsentSince: undefined});
    change(() => ({adGroups}));
  },
  /**
   * After the server has saved what was `sent`: from the second time on its ad groups come with ids.
   * Newer ones stay. False where the seller has left that wizard.
   */
  adoptSaved(saved: Campaign, sent: CampaignDraft): boolean {
    if (getDraft()?.wizard !== sent.wizard) return false;
    change(({adGroups}) => ({
      saved,
      adGroups:
        sent.saved && adGroups === sent.adGroups ? (adGroupsOf(saved) ?? adGroups) : adGroups,
    }));
    if (sent.saved) loadPrices();
    return true;
  },
  loadPrices,
};

/** For handlers: what the draft is at this moment. */
export const getDraft = (): CampaignDraft | null => wizard.getState().draft;

export function useWizard() {
  const state = useStore(wizard, state => state);
  const {draft, prices} = state;
  /** Some ad group has no bid yet, and begins with the usual one. */
  const isPricing = prices.loading && !!draft?.adGroups?.some(({cost}) => !cost);
  return {...state, isPricing};
}
