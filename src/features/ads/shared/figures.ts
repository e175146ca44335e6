import {type Campaign} from '@/kits/ads';
import {type AdFigures} from './Performance';

/** Of a campaign, or of all. */
export const campaignFigures = (progress: Campaign['progress']): AdFigures | null | undefined =>
  progress && {
    ...progress,
    roi: progress.ROI,
    revenue: progress.revenue?.amount,
    cost: progress.budget,
    cvr: progress.CVR,
    ar: progress.AR,
  };
