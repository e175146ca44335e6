/*
 * Checks the buttons as a seller meets them: which presses get through, what colours show in each
 * state, and what a star reports. The components are rendered with their real styles, so the
 * colours compared are the ones that remain after all style layers are merged.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ActivityIndicator, StyleSheet} from 'react-native';
import {Button, type ButtonProps} from './Button';
import {Ratings} from './Ratings';
import {SimpleButton} from './SimpleButton';

test.each<[string, ButtonProps, number]>([
  ['usual', {}, 1],
  ['disabled', {disabled: true}, 0],
  ['loading', {loading: true}, 0],
  ['loading text', {loading: true, variant: 'text'}, 0],
])('a press on a %s button counts %#', (_state, props, presses) => {
  const onPress = jest.fn();
  render(
    <Button {...props} onPress={onPress}>
      Dispatch
    </Button>,
  );
  // The event is passed so that a leak would show: one clean press is recorded as `[[]]`, a leaked
  // event would make it `[[event]]`.
  fireEvent.press(screen.getByRole('button'), {nativeEvent: {}});
  // Without the event: `onPress={fetch}` would take it for what to ask for.
  expect(onPress.mock.calls).toEqual(Array(presses).fill([]));
});

/**
 * Flattening merges the style list with the last entry winning, which gives the colour that is
 * really drawn.
 */
const colourOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test.each<ButtonProps>([
  {variant: 'contained', color: 'secondary'},
  {variant: 'outline', color: 'secondary'},
  {variant: 'text', color: 'primary'},
  {variant: 'text', color: 'secondary'},
])('the label of a disabled button can be read on white: %p', props => {
  render(
    <Button {...props} disabled>
      Dispatch
    </Button>,
  );
  expect(colourOf('Dispatch')).toBe('#C1C7D0');
});

test('the loader of a white button is blue', () => {
  render(
    <Button variant="outline" loading>
      Dispatch
    </Button>,
  );
  expect(screen.UNSAFE_getByType(ActivityIndicator).props.color).toBe('#2A55E5');
});

test("a button's own style goes over its disabled look, a simple button's under it", () => {
  const style = {opacity: 1, backgroundColor: 'red'};
  render(
    <>
      <Button disabled style={style}>
        Dispatch
      </Button>
      <SimpleButton title="Print" disabled style={style} />
      <SimpleButton title="Track" variant="outline" style={style} />
    </>,
  );
  expect(screen.getByRole('button', {name: 'Dispatch'})).toHaveStyle(style);
  // The grey of the disabled state comes after `style` in the list, so the red is lost.
  expect(screen.getByRole('button', {name: 'Print'})).toHaveStyle({backgroundColor: '#EEEEEE'});
  // This one is enabled: the white belongs to "outline", which also comes after `style`.
  expect(screen.getByRole('button', {name: 'Track'})).toHaveStyle({backgroundColor: '#FFFFFF'});
});

test('a press on a star reports its place, filled or not', () => {
  const onRatingsSelected = jest.fn();
  render(<Ratings rating={3} onRatingsSelected={onRatingsSelected} />);
  // An assertion in itself, as `getByRole` throws when nothing matches. Stars 1 and 2 are filled
  // too, but only the star equal to the rating is checked.
  screen.getByRole('radio', {name: '3 stars', checked: true});
  fireEvent.press(screen.getByRole('radio', {name: '1 star'}));
  // Nothing has changed the rating since the first press: it is still 3, so this star is an empty
  // one.
  fireEvent.press(screen.getByRole('radio', {name: '5 stars'}));
  expect(onRatingsSelected.mock.calls).toEqual([[1], [5]]);
});
