import {useState} from 'react';
import {DateRangePicker} from '@/ui/dates';
import {useToday} from '@/ui/dates/useToday';
import {formatPeriod, getDateString} from '@/ui/format';
import {type ValueProps, ValueRow} from './ValueRow';

/** A value that stands for the days the seller picks. */
export function DateRangeRow({category, subCategory, onSelected}: ValueProps) {
  const [isPicking, setPicking] = useState(false);
  const {selected, data: {startDate, endDate} = {}} = subCategory;
  const isPicked = selected && startDate && endDate;
  return (
    <>
      <ValueRow
        value={subCategory}
        selectionType={category.selectionType}
        detail={isPicked ? formatPeriod(startDate, endDate) : undefined}
        onPress={() => (selected ? onSelected({}) : setPicking(true))}
      />
      <DateRangePicker
        visible={isPicking}
        firstTapStarts
        maxDate={getDateString(useToday())}
        onClose={() => setPicking(false)}
        onChange={period => {
          setPicking(false);
          onSelected({
            startDate: getDateString(period.startDate),
            endDate: getDateString(period.endDate),
          });
        }}
      />
    </>
  );
}
