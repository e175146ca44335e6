import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {restOfHurry, Touchable} from './Touchable';
import {WithPress} from './WithPress';

const Badge = WithPress(Text);

test('a component without onPress is drawn alone', () => {
  render(<Badge disabled>New</Badge>);
  expect(screen.queryByRole('button')).not.toBeOnTheScreen();
  expect(screen.getByText('New').props.disabled).toBeUndefined();
});

test('a disabled one takes no press', () => {
  const onPress = jest.fn();
  const {rerender} = render(<Badge onPress={onPress}>New</Badge>);
  fireEvent.press(screen.getByRole('button', {name: 'New'}));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(
    <Badge onPress={onPress} disabled>
      New
    </Badge>,
  );
  fireEvent.press(screen.getByRole('button', {name: 'New', disabled: true}));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("what the screen reader says is the pressable's, and is said once", () => {
  render(
    <Badge onPress={() => {}} accessibilityLabel="Show new orders">
      New
    </Badge>,
  );
  expect(screen.getAllByLabelText('Show new orders')).toEqual([screen.getByRole('button')]);
});

test('while disabled or at work it keeps the touch from the card that it stands in', () => {
  const open = jest.fn();
  render(
    <Touchable role="none" onPress={open}>
      <Badge onPress={() => {}} disabled>
        Print
      </Badge>
      <Touchable busy aria-label="Dispatch" />
    </Touchable>,
  );
  const takesTouch = (name: string) =>
    screen.getByRole('button', {name}).props.onStartShouldSetResponder();
  expect([takesTouch('Print'), takesTouch('Dispatch')]).toEqual([true, true]);
  fireEvent.press(screen.getByRole('button', {name: 'Dispatch', busy: true}));
  expect(open).not.toHaveBeenCalled();
});

test("a press is over as soon when the phone's clock is set back", () => {
  render(<Touchable aria-label="Dispatch" onPress={() => {}} />);
  fireEvent.press(screen.getByRole('button'));
  expect(restOfHurry()).toBeGreaterThan(0);
  jest.setSystemTime(Date.now() - 3_600_000);
  jest.advanceTimersByTime(1000);
  expect(restOfHurry()).toBe(0);
});
