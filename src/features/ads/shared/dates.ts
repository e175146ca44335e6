import dayjs from 'dayjs';
import {formatMoment} from '@/ui/format';

/** How the ads' back-end writes a moment: local time, and how far that is from UTC. */
export const campaignDurationDateFormat = 'YYYY-MM-DDTHH:mm:ss.SSSZ';

type Moment = Date | string | number;

/** Ten digits are seconds. */
export const readDate = (moment: Moment) =>
  dayjs(/^\d{10}$/.test(String(moment)) ? Number(moment) * 1000 : moment);

export const getReadableCampaignDuration = (start?: Moment | null, end?: Moment | null) =>
  [
    start ? formatMoment(readDate(start)) : 'xxx',
    end ? formatMoment(readDate(end)) : 'Till budget ends',
  ].join(' - ');
