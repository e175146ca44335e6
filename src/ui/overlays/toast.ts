import {Platform, ToastAndroid} from 'react-native';
import {alert} from './alert';
import {ToastType} from './toastType';

/** A passing word of the phone's own; iOS has none, so there it is an alert. */
export function showToast(message: string, type = ToastType.SHORT): void {
  if (Platform.OS !== 'android') void alert(message);
  else ToastAndroid.show(message, type === ToastType.LONG ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
