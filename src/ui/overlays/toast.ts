import {Platform, ToastAndroid} from 'react-native';
import {alert} from './alert';
import {ToastType} from './toastType';

const lengths = {
  [ToastType.SHORT]: ToastAndroid.SHORT,
  [ToastType.LONG]: ToastAndroid.LONG,
};

/** A passing word of the phone's own; iOS has none, so there it is an alert. */
export function showToast(message: string, type = ToastType.SHORT): void {
  if (Platform.OS === 'android') ToastAndroid.show(message, lengths[type]);
  else void alert(message);
}
