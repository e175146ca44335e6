/*
 * Lets a period be chosen in an overlay. Taps on the calendar go through `tapDay` into two pieces
 * of state, the first day and the finished pair, and the heading, the marks, the earliest day and
 * the APPLY button all follow from these. Days stay text in the form YYYY-MM-DD until `apply`
 * turns them into dates for the caller.
 */
import dayjs from 'dayjs';
import {lazy, Suspense, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Button} from '../buttons/Button';
import {Loader} from '../display/Loader';
import {formatPeriod} from '../format/dates';
import type {DateRangePickerRequest} from '../overlays/helperViewEvents';
import {OverlayWrapper} from '../overlays/OverlayWrapper';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';
import {markPeriod, markStart} from './period';

/**
 * Called once for the module: inside the component it would give a new component type at each
 * render, and the calendar would lose its state.
 */
const MonthCalendar = lazy(() => import('./MonthCalendar'));

/**
 * What the component doesn't pick out by name, such as `initialDate` or `maxDate`, goes on to the
 * calendar.
 */
interface DateRangePickerProps extends DateRangePickerRequest {
  visible: boolean;
  /** The second day can't lie before the first. Without it the two may be tapped in either order. */
  firstTapStarts?: boolean;
  onClose(): void;
}

/** Two taps choose a period, another one begins anew. A first day tapped before a closing is kept. */
export function DateRangePicker({
  visible,
  firstTapStarts = false,
  onChange,
  onClose,
  ...options
}: DateRangePickerProps) {
  // The day tapped first, which needn't be the earlier one. It stays set once the period is whole.
  const [start, setStart] = useState<string>();
  // Earlier day first. As `start` is still set beside it, this is what tells a third tap from a
  // second.
  const [period, setPeriod] = useState<[first: string, last: string]>();

  const tapDay = (day: string) => {
    if (start && !period) {
      // Text in this form sorts as the days do: with '2026-03-10' tapped first, '2026-03-05' is
      // smaller and goes in front. The same day tapped twice makes a period of one day.
      setPeriod(day < start ? [day, start] : [start, day]);
    } else {
      setStart(day);
      setPeriod(undefined);
    }
  };
  // Empties the state before it reports, so that the next opening starts without a day. Both dates
  // are local midnights, so `endDate` is the beginning of the last day, not its end. It doesn't
  // call `onClose`: closing after a choice is up to the caller's `onChange`.
  const apply = ([first, last]: [string, string]) => {
    setStart(undefined);
    setPeriod(undefined);
    onChange({startDate: dayjs(first).toDate(), endDate: dayjs(last).toDate()});
  };
  const nextStep = start ? 'Choose the last day' : 'Choose the first day';

  return (
    <OverlayWrapper visible={visible} onDismiss={onClose}>
      <View style={styles.margins}>
        <View style={styles.calendar}>
          <Text role="heading" aria-live="polite" type={TextType.SUBHEAD} style={styles.title}>
            {period ? formatPeriod(...period) : nextStep}
          </Text>
          <ScrollView style={styles.month}>
            <Suspense fallback={<Loader style={styles.loader} />}>
              <MonthCalendar
                markedDates={period ? markPeriod(...period) : start ? markStart(start) : {}}
                onDayPress={({dateString}) => tapDay(dateString)}
                minDate={firstTapStarts && !period ? start : undefined}
                {...options}
              />
            </Suspense>
          </ScrollView>
          <Button fullWidth disabled={!period} onPress={() => period && apply(period)}>
            APPLY
          </Button>
        </View>
      </View>
    </OverlayWrapper>
  );
}

const styles = StyleSheet.create({
  margins: {flexShrink: 1, width: '95%', padding: 16, alignSelf: 'center'},
  /** As high as a month, so that nothing jumps. */
  loader: {height: 320},
  month: {flexGrow: 0},
  title: {textAlign: 'center'},
  calendar: {
    flexShrink: 1,
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
    borderRadius: 4,
    elevation: 5,
    overflow: 'hidden',
    backgroundColor: OvColors.White,
  },
});
