/*
 * Turns dates into text, either in a format the caller spells out or in one of a few named ones.
 * Both components and `readableDate` go through `textOf`, so they treat missing and invalid dates
 * alike.
 */
import dayjs from 'dayjs';
import type {StyleProp, TextStyle} from 'react-native';
import {Text} from '../text/Text';

type DateValue = Date | number | string | null | undefined;

interface DateFormatProps {
  value: DateValue;
  format?: string;
  style?: StyleProp<TextStyle>;
}

/** A missing or unreadable date gives no text: the date library would make today of it. */
const textOf = (value: DateValue, format: string) => {
  // Only null and undefined are replaced; the number 0 remains a date, the start of 1970.
  const date = dayjs(value ?? '');
  return date.isValid() ? date.format(format) : '';
};

export function DateFormat({value, format = 'DD-MM-YYYY', style}: DateFormatProps) {
  return <Text style={style}>{textOf(value, format)}</Text>;
}

/**
 * The keys are the allowed types, so a new entry here extends `ReadableType` by itself.
 */
const readableFormats = {
  DATE: 'D MMM YYYY',
  TIME: 'h:mm A',
  'DATE-TIME': 'D MMM YYYY, h:mm A',
};

type ReadableType = keyof typeof readableFormats;

export const readableDate = (value: DateValue, type: ReadableType = 'DATE') =>
  textOf(value, readableFormats[type]);

interface ReadableDateFormatProps {
  value: DateValue;
  type?: ReadableType;
}

export const ReadableDateFormat = ({value, type}: ReadableDateFormatProps) => (
  <Text>{readableDate(value, type)}</Text>
);
