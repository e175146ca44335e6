import {Platform} from 'react-native';
import {askForCamera} from '@/platform/cameraPermission';
import {type WebViewHandle} from '@/platform/WebView';

export const PHOTO_QUESTION = 'May this page take photos?';

/**
 * An Android phone offers the camera to a page's file field only when the app may use it by then; a field
 * for photos alone stays dead for good. So the first press on such a field asks the seller.
 */
export const photoFields = `(function () {
  var isAllowed, pressed;
  document.addEventListener('click', function (event) {
    var field = event.target;
    var takesPhotos = field.type === 'file' && /^$|image|video|jpe?g|png/i.test(field.accept);
    if (!takesPhotos) return;
    if (isAllowed === false) field.removeAttribute('capture');
    if (isAllowed !== undefined) return;
    event.preventDefault();
    pressed = field;
    ReactNativeWebView.postMessage(${JSON.stringify(PHOTO_QUESTION)});
  }, true);
  window.answerPhotoQuestion = function (answer) {
    isAllowed = answer;
    pressed.click();
  };
})()`;

export const photoFieldsOfPhone = Platform.OS === 'android' ? photoFields : undefined;

export async function answerPhotoQuestion(page: WebViewHandle | null): Promise<void> {
  const answer = await askForCamera({
    title: 'Permission to use camera',
    message: 'With the camera you take the photos that this page asks for.',
    button: 'OK',
  });
  page?.run(`answerPhotoQuestion(${answer === 'granted'})`);
}
