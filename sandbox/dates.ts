import dayjs, {type Dayjs} from 'dayjs';

/** As the app writes it: "9 Mar 2026". */
export const dayText = (date: Dayjs) => date.format('D MMM YYYY');

/** "9 Mar, 4:05 PM", with the year where it is another. */
export const momentText = (date: Dayjs) =>
  date.format(`D MMM${date.isSame(dayjs(), 'year') ? '' : ' YYYY'}, h:mm[\u00a0]A`);
