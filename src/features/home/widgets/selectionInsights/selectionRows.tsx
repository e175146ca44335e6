import {type Dayjs} from 'dayjs';
import {type DCSConfig} from '@/runtime/stores';
import {Text} from '@/ui/text';
import {type InsightRow} from '../insightRows/SelectionDataItem';
import {type SelectionChild, type SelectionConfig} from './requests.types';

/** The beginning of a day that is written 31-01-2024. */
function dayOf(date: string): number {
  const [day, month, year] = date.split('-').map(Number);
  return new Date(year, month - 1, day).getTime();
}

/** A row is shown until its last day begins; for as long as it likes when only one day is known. */
const isInTime = ({start_date, end_date}: SelectionChild, today: Dayjs) =>
  !start_date ||
  !end_date ||
  !(today.valueOf() < dayOf(start_date) || today.valueOf() >= dayOf(end_date));

interface SelectionRow extends InsightRow {
  id: string | null;
}

/** The rows that are for this seller, today. */
export function selectionRows(
  {title, selectionWidget}: SelectionConfig,
  flags: DCSConfig,
  today: Dayjs,
): SelectionRow[] {
  const isOn = (flag: string) => flags[flag] === true;
  const unavailabilityMessage = `For detailed ${title ?? 'insights'}, use a desktop device. This will soon be available in the app version.`;
  const sections = selectionWidget?.list?.filter(({isVisible}) => isVisible) ?? [];
  return sections.flatMap(({heading, children}) =>
    (children ?? []).flatMap((child, position) =>
      (!child.dcsCheck || isOn(child.dcsCheck)) && isInTime(child, today)
        ? {
            id: child.rowId,
            header: position === 0 ? heading : undefined,
            title: child.boldText ? (
              <>
                <Text fontWeight="500">{child.boldText}</Text>
                {child.text}
              </>
            ) : (
              child.text
            ),
            rightIcon: child.rightIcon,
            secondaryData: child.tag,
            ctaLink: child.mobileDeepLink,
            unavailabilityMessage,
          }
        : [],
    ),
  );
}
