import dayjs, {type Dayjs} from 'dayjs';

// What the marketplace writes itself reads like what the app writes.

/** "₹1,24,500", "₹308.80", "-₹590" */
export function rupees(amount: number): string {
  const minimumFractionDigits = Number.isInteger(amount) ? 0 : 2;
  const digits = Math.abs(amount).toLocaleString('en-IN', {
    minimumFractionDigits,
    maximumFractionDigits: 2,
  });
  return `${amount < 0 ? '-' : ''}₹${digits}`;
}

/** "1 order", "3 orders" */
export const counted = (count: number, noun: string, plural = `${noun}s`) =>
  `${count} ${count === 1 ? noun : plural}`;

/** "9 Mar 2026" */
export const dayText = (date: Dayjs) => date.format('D MMM YYYY');

/** "9 Mar, 4:05 PM", with the year where it is another. */
export const momentText = (date: Dayjs) =>
  date.format(`D MMM${date.isSame(dayjs(), 'year') ? '' : ' YYYY'}, h:mm[\u00a0]A`);
