import {onBackButton} from './backButton.web';

const navigation = Object.assign(new EventTarget(), {currentEntry: {index: 2}});
Object.assign(window, {navigation});

const soon = () => jest.advanceTimersByTimeAsync(0);

/** What the browser tells before it moves through its history; returns whether it may move. */
const travel = (to: number, {userInitiated = true} = {}) =>
  navigation.dispatchEvent(
    Object.assign(new Event('navigate', {cancelable: true}), {
      navigationType: 'traverse',
      destination: {index: to},
      userInitiated,
    }),
  );

test("the browser's Back closes what lies on top first; other ways through its history don't", async () => {
  const goBack = jest.spyOn(window.history, 'back').mockImplementation(() => {});
  const screen = jest.fn(() => false);
  const panel = jest.fn(() => true);
  const closePage = onBackButton(screen);
  const closePanel = onBackButton(panel);

  expect(travel(3)).toBe(true);
  expect(travel(1, {userInitiated: false})).toBe(true);
  await soon();
  expect(panel).not.toHaveBeenCalled();

  expect(travel(1)).toBe(false);
  expect(panel).not.toHaveBeenCalled();
  await soon();
  expect(panel).toHaveBeenCalledTimes(1);
  expect(screen).not.toHaveBeenCalled();
  expect(goBack).not.toHaveBeenCalled();

  closePanel();
  travel(1);
  await soon();
  expect(screen).toHaveBeenCalledTimes(1);
  expect(goBack).toHaveBeenCalledTimes(1);
  closePage();
});
