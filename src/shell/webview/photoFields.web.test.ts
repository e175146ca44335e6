/*
 * Runs the script for file fields against a small page and records what a phone would open. Each
 * test presses the field, and the answer is given by hand through the function that the script
 * leaves on `window`.
 */
import {PHOTO_QUESTION, photoFields} from './photoFields';

/** A page with one file field, the questions it has asked, and the choosers that the phone opened. */
function openPage(accept: string) {
  const page = document.body.appendChild(document.createElement('main'));
  const window = {} as {answerPhotoQuestion: (isAllowed: boolean) => void};
  const postMessage = jest.fn();
  // The script's free names become parameters, so its listener and its answer function stay with
  // this one page.
  new Function('document', 'window', 'ReactNativeWebView', photoFields)(page, window, {
    postMessage,
  });

  const field = page.appendChild(document.createElement('input'));
  Object.assign(field, {type: 'file', accept});
  field.setAttribute('capture', 'environment');
  const choosers: string[] = [];
  // The script listens in the capture phase and so runs first: by now it has decided whether to
  // hold the press back.
  page.addEventListener('click', event => {
    if (!event.defaultPrevented) choosers.push(field.hasAttribute('capture') ? 'camera' : 'files');
  });
  return {field, window, postMessage, choosers};
}

test.each([
  [true, 'camera'],
  [false, 'files'],
])('a field for photos asks first; after %s it opens the %s', (isAllowed, chooser) => {
  const {field, window, postMessage, choosers} = openPage('image/*');
  field.click();
  expect([postMessage.mock.calls, choosers]).toEqual([[[PHOTO_QUESTION]], []]);
  window.answerPhotoQuestion(isAllowed);
  field.click();
  // Two choosers for one question: the answer repeats the press that was held back, and the second
  // press goes straight through.
  expect([postMessage.mock.calls.length, choosers]).toEqual([1, [chooser, chooser]]);
});

test('a field for documents asks nothing', () => {
  const {field, postMessage, choosers} = openPage('application/pdf');
  field.click();
  // "camera" only shows that the script left the `capture` attribute alone.
  expect([postMessage.mock.calls, choosers]).toEqual([[], ['camera']]);
});
