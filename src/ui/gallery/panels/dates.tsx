/*
 * Draws the date field, the pickers, the calendar's marks and the date texts, all with fixed days.
 * Each field keeps its value in a wrapper's state. The pickers are opened by a call to show and
 * answer later through the onChange given in that call, which writes the answer above the buttons.
 */
import {useState} from 'react';
import {formatDay, formatMoment, formatMonth, formatPeriod} from '@/ui/format';
import {SimpleButton} from '../../buttons/SimpleButton';
import {DatePicker} from '../../dates/DatePicker';
import MonthCalendar from '../../dates/MonthCalendar';
import {type DayMark, markPeriod, markStart} from '../../dates/period';
import {useHelperViews} from '../../overlays/useHelperViews';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

/**
 * Months count from 0, so this is 4 March 2026 at 21:07, in the device's own time zone.
 */
const holi = new Date(2026, 2, 4, 21, 7);

/**
 * Without first the state begins as undefined, which is the empty field.
 */
function ChosenDate({first, disabled}: {first?: Date; disabled?: boolean}) {
  const [value, setValue] = useState(first);
  return <DatePicker title="Invoice date" value={value} onChange={setValue} disabled={disabled} />;
}

function Pickers() {
  const {dateTimePicker, dateRangePicker} = useHelperViews();
  const [answer, setAnswer] = useState('Nothing chosen yet');
  return (
    <>
      <Text>{answer}</Text>
      <SimpleButton
        title="Day and time, not before Holi"
        onPress={() =>
          dateTimePicker.show({
            mode: 'datetime',
            value: holi,
            minimumDate: holi,
            onChange: date => setAnswer(String(date)),
          })
        }
      />
      <SimpleButton
        title="Period"
        onPress={() =>
          dateRangePicker.show({
            initialDate: '2026-03-01',
            // Both ends arrive as dates, and toDateString shows their local day without the time.
            onChange({startDate, endDate}) {
              setAnswer(`${startDate.toDateString()} to ${endDate.toDateString()}`);
            },
          })
        }
      />
    </>
  );
}

/**
 * The fixed initialDate opens the calendar on the month of the marks, whatever today is.
 */
const March = ({marks}: {marks: Record<string, DayMark>}) => (
  <MonthCalendar initialDate="2026-03-01" markedDates={marks} />
);

/**
 * The last calendar gets the same day as start and end, the case where both marks fall together.
 * Among the texts, formatMoment and formatPeriod are given strings, formatDay and formatMonth a
 * Date.
 */
export const DatesPanel = () => (
  <>
    <Sample title="DatePicker: empty, filled, disabled">
      <ChosenDate />
      <ChosenDate first={holi} />
      <ChosenDate first={holi} disabled />
    </Sample>
    <Sample title="Pickers">
      <Pickers />
    </Sample>
    <Sample title="Days of a period: only the first, all of them, one alone">
      <March marks={markStart('2026-03-10')} />
      <March marks={markPeriod('2026-03-10', '2026-03-18')} />
      <March marks={markPeriod('2026-03-10', '2026-03-10')} />
    </Sample>
    <Sample title="Dates as texts">
      <Text>{formatDay(holi)}</Text>
      <Text>{formatMoment('2025-12-31T18:05')}</Text>
      <Text>{formatPeriod('2026-03-10', '2026-03-18')}</Text>
      <Text>{formatMonth(holi)}</Text>
    </Sample>
  </>
);
