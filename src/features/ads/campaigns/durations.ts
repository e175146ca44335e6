import dayjs, {type Dayjs} from 'dayjs';
import {campaignDurationDateFormat} from '../shared/dates';

export interface CampaignDurationFilter {
  id: string;
  label: string;
  /** Without it all time counts. */
  range?: () => [from: Dayjs, to: Dayjs];
}

const CUSTOM = 'CUSTOM';

const daysAgo = (count: number) => dayjs().startOf('day').subtract(count, 'day');
const thisSunday = () => daysAgo(dayjs().day());

const durations: CampaignDurationFilter[] = [
  {id: 'LIFE_TIME', label: 'Life Time'},
  {id: 'YESTERDAY', label: 'Yesterday', range: () => [daysAgo(1), daysAgo(1).endOf('day')]},
  {id: 'THIS_WEEK', label: 'This week', range: () => [thisSunday(), dayjs()]},
  {
    id: 'LAST_WEEK',
    label: 'Last week',
    range: () => [thisSunday().subtract(7, 'day'), thisSunday()],
  },
  {id: 'LAST_30_DAYS', label: 'Last 30 Days', range: () => [daysAgo(30), dayjs()]},
  {id: CUSTOM, label: 'Custom Dates'},
];

export const getCampaignDurationFilters = () => durations;

/** As of now, however long ago the duration was chosen. */
export function datesOf({range}: CampaignDurationFilter): {startDate?: string; endDate?: string} {
  const [from, to] = range?.() ?? [];
  return {
    startDate: from?.format(campaignDurationDateFormat),
    endDate: to?.format(campaignDurationDateFormat),
  };
}

export const isCustom = ({id}: CampaignDurationFilter) => id === CUSTOM;

/** With the whole of the last day. */
export const customDuration = (
  chosen: CampaignDurationFilter,
  {startDate, endDate}: {startDate: Date; endDate: Date},
): CampaignDurationFilter => ({
  ...chosen,
  range: () => [dayjs(startDate).startOf('day'), dayjs(endDate).endOf('day')],
});
