import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {WithPress} from './WithPress';

const Badge = WithPress(Text);

test('a component without onPress is drawn alone', () => {
  render(<Badge disabled>New</Badge>);
  expect(screen.queryByRole('button')).toBeNull();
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
