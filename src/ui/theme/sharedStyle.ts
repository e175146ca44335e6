import {StyleSheet, type TextStyle} from 'react-native';

const made = new Map<string, TextStyle>();

/** One style for the same values everywhere: a browser writes it once, not into each element. */
export function sharedStyle<Style extends TextStyle>(style: Style): Style {
  const values = JSON.stringify(style);
  if (!made.has(values)) made.set(values, StyleSheet.create({style}).style);
  return made.get(values) as Style;
}
