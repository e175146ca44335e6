import {type Campaign} from '@/kits/ads';
import {type AdFigures} from './Performance';

/** Of a campaign, or of all. */
export const campaignFigures = (progress: Campaign['progress']): AdFigures | null | undefined =>
  progress && {
    roi: progress.ROI,
    revenue: progress.revenue?.amount,
    adSpends: progress.budget,
    cvr: progress.CVR,
    unitsSold: progress.conversions,
    clicks: progress.actions,
    ctr: progress.AR,
    views: progress.views,
  };
