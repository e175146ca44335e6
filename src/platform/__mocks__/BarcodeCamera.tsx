import {type ComponentProps, useEffect} from 'react';
import {View} from 'react-native';
import type {BarcodeCamera as Camera} from '../BarcodeCamera';

export const hasTorch = true;

/** Shown a code by `fireEvent(screen.getByTestId('camera'), 'read', {data: 'TRK1'})`. */
export function BarcodeCamera({onReady, onRead}: ComponentProps<typeof Camera>) {
  useEffect(onReady, [onReady]);
  return <View testID="camera" {...{onRead}} />;
}
