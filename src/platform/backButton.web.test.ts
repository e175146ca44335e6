import {onBackButton} from './backButton.web';

const navigation = Object.assign(new EventTarget(), {currentEntry: {index: 2}});
Object.assign(window, {navigation});

/** What the browser tells before it moves through its history; returns whether it may move. */
const travel = (to: number, {userInitiated = true} = {}) =>
  navigation.dispatchEvent(
    Object.assign(new Event('navigate', {cancelable: true}), {
      navigationType: 'traverse',
      destination: {index: to},
      userInitiated,
    }),
  );

test("the browser's Back closes what lies on top first; other ways through its history don't", () => {
  const screen = jest.fn(() => false);
  const panel = jest.fn(() => true);
  const closePage = onBackButton(screen);
  const closePanel = onBackButton(panel);

  expect(travel(3)).toBe(true);
  expect(travel(1, {userInitiated: false})).toBe(true);
  expect(panel).not.toHaveBeenCalled();

  expect(travel(1)).toBe(false);
  expect(panel).toHaveBeenCalledTimes(1);
  expect(screen).not.toHaveBeenCalled();

  closePanel();
  expect(travel(1)).toBe(true);
  expect(screen).toHaveBeenCalledTimes(1);
  closePage();
});
