import dayjs from 'dayjs';
import {lazy, Suspense, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Loader} from '../display/Loader';
import type {DateRangePickerRequest} from '../overlays/helperViewEvents';
import {OverlayWrapper} from '../overlays/OverlayWrapper';
import {OvColors} from '../theme/colours';
import {markPeriod, markStart} from './period';

const MonthCalendar = lazy(() => import('./MonthCalendar'));

/** Long enough to see the period that was chosen. */
const REPORT_DELAY = 300;

interface DateRangePickerProps extends DateRangePickerRequest {
  visible: boolean;
  /** The second day can't lie before the first. Without it the two may be tapped in either order. */
  firstTapStarts?: boolean;
  onClose(): void;
}

/** Two taps choose a period. A first day tapped before a closing is kept. */
export function DateRangePicker({
  visible,
  firstTapStarts = false,
  onChange,
  onClose,
  ...options
}: DateRangePickerProps) {
  const [start, setStart] = useState<string>();
  const [period, setPeriod] = useState<[first: string, last: string]>();

  const tapDay = (day: string) => {
    if (period) return;
    if (start) {
      setPeriod(day < start ? [day, start] : [start, day]);
    } else {
      setStart(day);
    }
  };

  const report = useEffectEvent(([first, last]: [string, string]) => {
    setStart(undefined);
    setPeriod(undefined);
    onChange({startDate: dayjs(first).toDate(), endDate: dayjs(last).toDate()});
  });
  useEffect(() => {
    if (period) {
      const timer = setTimeout(() => report(period), REPORT_DELAY);
      return () => clearTimeout(timer);
    }
  }, [period]);

  return (
    <OverlayWrapper visible={visible} onDismiss={onClose}>
      <View style={styles.margins}>
        <View style={styles.calendar}>
          <Suspense fallback={<Loader style={styles.loader} />}>
            <MonthCalendar
              markedDates={period ? markPeriod(...period) : start ? markStart(start) : {}}
              onDayPress={({dateString}) => tapDay(dateString)}
              minDate={firstTapStarts ? start : undefined}
              {...options}
            />
          </Suspense>
        </View>
      </View>
    </OverlayWrapper>
  );
}

const styles = StyleSheet.create({
  margins: {width: '95%', padding: 16, alignSelf: 'center'},
  /** As high as a month, so that nothing jumps. */
  loader: {height: 320},
  calendar: {
    borderWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
    borderRadius: 4,
    elevation: 5,
    overflow: 'hidden',
    backgroundColor: OvColors.White,
  },
});
