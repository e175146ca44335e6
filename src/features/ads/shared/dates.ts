import dayjs from 'dayjs';

/** How the ads' back-end writes a moment: local time, and how far that is from UTC. */
export const campaignDurationDateFormat = 'YYYY-MM-DDTHH:mm:ss.SSSZ';

type Moment = Date | string | number;

/** Ten digits are seconds. */
export const readDate = (moment: Moment) =>
  dayjs(/^\d{10}$/.test(String(moment)) ? Number(moment) * 1000 : moment);

const getReadableDate = (moment: Moment) => readDate(moment).format("DD MMM'YY hh:mm A");

export const getReadableCampaignDuration = (start?: Moment | null, end?: Moment | null) =>
  [start ? getReadableDate(start) : 'xxx', end ? getReadableDate(end) : 'Till budget ends'].join(
    ' - ',
  );
