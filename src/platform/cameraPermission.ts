import {Camera} from 'expo-camera';
import {PermissionsAndroid, Platform} from 'react-native';

/** Blocked: the phone asks no more, only its settings can give the permission. */
export type CameraPermission = 'granted' | 'denied' | 'blocked';

interface Explanation {
  title: string;
  message: string;
  button: string;
}

/** Android shows the explanation when it says that one is due; other phones have theirs built in. */
export async function askForCamera(explanation: Explanation): Promise<CameraPermission> {
  if (Platform.OS === 'android') {
    const {title, message, button: buttonPositive} = explanation;
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, {
      title,
      message,
      buttonPositive,
    });
    return answer === 'never_ask_again' ? 'blocked' : answer;
  }
  const {granted, canAskAgain} = await Camera.requestCameraPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
