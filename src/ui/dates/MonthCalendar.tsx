/*
 * Draws a month in the app's fonts and colours, with marked days joined into periods. It is a
 * default export because `lazy` takes its component from there. The caller's props are spread
 * last, so they win over the marking, theme and arrows set here.
 */
import {StyleSheet} from 'react-native';
import type {CalendarProps} from 'react-native-calendars';
import Calendar from 'react-native-calendars/src/calendar';
import {ChevronRightIcon} from '../icons/glyphs';
import {getFontFamily} from '../text/faces';
import {OvColors} from '../theme/colours';

/** A month with marked periods. The library behind it loads when a calendar first opens. */
export default function MonthCalendar(props: CalendarProps) {
  return (
    <Calendar
      markingType="period"
      theme={theme}
      renderArrow={direction =>
        direction === 'left' ? (
          <ChevronRightIcon
            color={OvColors.Blue}
            aria-label="Previous month"
            style={styles.toLeft}
          />
        ) : (
          <ChevronRightIcon color={OvColors.Blue} aria-label="Next month" />
        )
      }
      {...props}
    />
  );
}

/**
 * Made once, so the calendar gets the same object at each render.
 */
const theme = {
  textDayFontFamily: getFontFamily(),
  textDayHeaderFontFamily: getFontFamily(),
  textMonthFontFamily: getFontFamily(),
  dayTextColor: OvColors.Black,
  monthTextColor: OvColors.Black,
  textSectionTitleColor: OvColors.Gray4,
  todayTextColor: OvColors.Blue,
};

/**
 * Half a turn makes the right-pointing icon serve as the left arrow.
 */
const styles = StyleSheet.create({toLeft: {transform: [{rotate: '180deg'}]}});
