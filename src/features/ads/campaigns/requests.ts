import {type Campaign} from '@/kits/ads';
import {listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';
import {type CampaignStatus} from '../shared/campaignStatus';
import {type CampaignDurationFilter, datesOf} from './durations';

interface CampaignsQuery {
  status?: CampaignStatus;
  /** A part of the name. */
  q?: string;
}

type CampaignsPage = Optional<{
  totalCount: number;
  campaignV2Responses: Campaign[];
}>;

const PAGE_SIZE = 10;

export const fetchCampaignsList = (pageNo: number, query: CampaignsQuery) =>
  MakeRequest<CampaignsPage>({
    path: 'pla/campaigns',
    // The server calls the size of a page its offset.
    params: {pageNo, offset: PAGE_SIZE, ...query},
  });

export const joinCampaigns = listMapConcatenator({
  getList: (page: CampaignsPage) => page.campaignV2Responses,
  getItemId: ({campaignInfo}: Campaign) => campaignInfo.id,
  getTotal: page => page.totalCount,
  pageSize: PAGE_SIZE,
});

type CampaignsSummary = Optional<{sellerLevelMetric: Campaign['progress']}>;

/** Without dates, of all campaigns that the seller has ever had. */
export const fetchCampaignsSummary = (duration: CampaignDurationFilter) =>
  MakeRequest<CampaignsSummary>({path: 'pla/campaigns/performance', params: datesOf(duration)});
