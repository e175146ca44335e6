import {onBackButton} from './backButton.web';

interface Step {
  sameDocument: boolean;
  state?: unknown;
}

/** Two steps of this page above one of another. */
const entries: Step[] = [{sameDocument: false}, {sameDocument: true}, {sameDocument: true}];
const navigation = Object.assign(new EventTarget(), {
  currentEntry: {index: 2},
  entries: () => entries,
  updateCurrentEntry({state}: Pick<Step, 'state'>) {
    entries[navigation.currentEntry.index].state = state;
  },
});
Object.assign(window, {navigation});

const soon = () => jest.advanceTimersByTimeAsync(0);

/** What the browser tells before it moves through its history; returns whether it may move. */
const travel = (to: number, {userInitiated = true} = {}) =>
  navigation.dispatchEvent(
    Object.assign(new Event('navigate', {cancelable: true}), {
      navigationType: 'traverse',
      destination: {index: to, getState: () => entries[to]?.state},
      userInitiated,
    }),
  );

test("the browser's Back closes what lies on top first; other ways through its history don't", async () => {
  const go = jest.spyOn(window.history, 'go').mockImplementation(() => {});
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
  expect(go).not.toHaveBeenCalled();

  closePanel();
  travel(1);
  await soon();
  expect(screen).toHaveBeenCalledTimes(1);
  expect(go.mock.calls).toEqual([[-1]]);
  closePage();
});

test('what lies on top is closed first also where Back would lead to another page', async () => {
  navigation.currentEntry.index = 1;
  const push = jest.spyOn(window.history, 'pushState').mockImplementation(() => {
    navigation.currentEntry.index++;
  });
  const go = jest.spyOn(window.history, 'go').mockImplementation(() => {});
  const isClosed = jest.fn(() => true);
  const close = onBackButton(isClosed);
  expect(push).toHaveBeenCalledTimes(1);
  expect(travel(1)).toBe(false);
  await soon();
  expect(isClosed).toHaveBeenCalledTimes(1);
  isClosed.mockReturnValue(false);
  travel(1);
  await soon();
  expect(go).toHaveBeenLastCalledWith(-2);
  close();
});
