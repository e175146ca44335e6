import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {View} from 'react-native';
import {Phone} from '@test/Phone';
import {snackbar} from '../overlays/snackbar';
import {Snackbar} from '../overlays/Snackbar';
import {PlaceOverPage} from '../page/OverPage';
import {usePressInSight} from './pressInSight';
import {Touchable} from './Touchable';

// What is measured here is its own place.
jest.mock('./measureInWindow', () => ({measureInWindow: async (element: unknown) => element}));

const place = (y: number, height: number) => ({x: 0, y, width: 390, height});
const content = {...place(-100, 2_000), contains: ({isInList}: {isInList: boolean}) => isInList};
const scroll = {...place(0, 600), scrollTo: jest.fn(), getInnerViewRef: () => content};
const List = () => <View testID="list" onLayout={usePressInSight(() => scroll)} />;

const press = (name: string, y: number, {scrolled = 0, isInList = true} = {}) =>
  fireEvent.press(screen.getByRole('button', {name}), {
    nativeEvent: {pageX: 200, pageY: y},
    currentTarget: {...place(y - scrolled, 40), isConnected: true, isInList},
  });

/** How far the list is scrolled once a message of 68 points has taken its room. */
async function afterMessage() {
  scroll.scrollTo.mockClear();
  for (scroll.height of [600, 532]) {
    const event = {nativeEvent: {layout: {height: scroll.height}}};
    await act(async () => fireEvent(screen.getByTestId('list'), 'layout', event));
  }
  return scroll.scrollTo.mock.lastCall?.[0].y;
}

test('a message moves the list only where it would lie on what was pressed last on the page', async () => {
  render(
    <PlaceOverPage>
      <List />
      <Touchable aria-label="Accept" onPress={() => {}} />
      <PlaceOverPage>
        <Touchable aria-label="Not now" onPress={() => {}} />
      </PlaceOverPage>
      <Snackbar />
    </PlaceOverPage>,
    {wrapper: Phone},
  );
  press('Accept', 560);
  press('Not now', 300);
  expect(await afterMessage()).toBe(168);
  press('Accept', 560, {scrolled: 200});
  expect(await afterMessage()).toBeUndefined();
  // Pressed above a message, it was pulled down as that went.
  press('Accept', 500, {scrolled: -60});
  expect(await afterMessage()).toBe(168);
  // A bar below the list makes room for the message by itself.
  press('Accept', 630, {scrolled: 68, isInList: false});
  expect(await afterMessage()).toBeUndefined();
  press('Accept', 300);
  press('Not now', 560);
  expect(await afterMessage()).toBeUndefined();
  act(() => snackbar.show({text: 'Lost', action: {title: 'Retry', onPress() {}}}));
  press('Retry', 560);
  expect(await afterMessage()).toBeUndefined();
});
