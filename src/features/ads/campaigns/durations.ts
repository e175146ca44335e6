import dayjs, {type Dayjs} from 'dayjs';
import {campaignDurationDateFormat} from '../shared/dates';

interface CampaignDurationFilter {
  id: string;
  label: string;
  startDate?: string;
  endDate?: string;
}

const CUSTOM = 'CUSTOM';

const daysAgo = (count: number) => dayjs().startOf('day').subtract(count, 'day');
const thisSunday = () => daysAgo(dayjs().day());

const durations: {id: string; label: string; range?: () => [from: Dayjs, to: Dayjs]}[] = [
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

const sent = (from: Dayjs, to: Dayjs) => ({
  startDate: from.format(campaignDurationDateFormat),
  endDate: to.format(campaignDurationDateFormat),
});

/** The choices as they are at this moment. */
export const getCampaignDurationFilters = (): CampaignDurationFilter[] =>
  durations.map(({range, ...duration}) => ({...duration, ...(range && sent(...range()))}));

export const isCustom = ({id}: CampaignDurationFilter) => id === CUSTOM;

/** With the whole of the last day. */
export const customDuration = (
  chosen: CampaignDurationFilter,
  {startDate, endDate}: {startDate: Date; endDate: Date},
): CampaignDurationFilter => ({
  ...chosen,
  ...sent(dayjs(startDate).startOf('day'), dayjs(endDate).endOf('day')),
});
