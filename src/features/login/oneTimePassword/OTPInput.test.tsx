import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Platform, TextInput} from 'react-native';
import {OTPInput} from './OTPInput';

const actions = {onSubmit: jest.fn(), onResend: jest.fn(), onAutoFill: jest.fn()};
const box = (number: number) => screen.getByLabelText(`OTP digit ${number} of 6`);
const typed = () => [1, 2, 3, 4, 5, 6].map(number => box(number).props.value).join('');
const press = (key: string, number: number) =>
  fireEvent(box(number), 'keyPress', {nativeEvent: {key}});

beforeEach(() => {
  jest.clearAllMocks();
  render(<OTPInput otpLength={6} isChecking={false} isResending={false} {...actions} />);
});

test('an incomplete code is not sent; its last digit takes the complaint back', () => {
  [...'12345'].forEach((digit, index) => fireEvent.changeText(box(index + 1), digit));
  fireEvent.changeText(box(6), 'x');
  fireEvent.press(screen.getByText('Submit'));
  expect(screen.getByText('Please Enter Your OTP')).toBeOnTheScreen();

  fireEvent.changeText(box(6), '6');
  expect(screen.queryByText('Please Enter Your OTP')).not.toBeOnTheScreen();
  fireEvent(box(6), 'submitEditing');
  expect(actions.onSubmit.mock.calls).toEqual([['123456']]);
});

test('a pasted or suggested code fills every box, and backspace walks back through them', () => {
  fireEvent.changeText(box(1), '123456');
  expect(typed()).toBe('123456');

  fireEvent.changeText(box(6), '');
  press('Backspace', 6);
  expect(typed()).toBe('1234');
  press('Backspace', 3);
  expect(typed()).toBe('1234');
});

test('an iPhone that types a suggested code into the first box fills all, each time', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const suggest = (code: string) => {
    fireEvent.changeText(box(1), code[0]);
    [...code.slice(1)].forEach(digit => press(digit, 1));
  };
  fireEvent.changeText(box(1), '9');
  press('8', 1);
  suggest('123456');
  expect(typed()).toBe('123456');
  suggest('654321');
  expect(typed()).toBe('654321');
  jest.restoreAllMocks();
});

test('a new code can be asked for after 30 seconds', () => {
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  expect(screen.getByText('in 0:30 sec', {exact: false})).toBeOnTheScreen();
  wait(21);
  expect(screen.getByText('in 0:09 sec', {exact: false})).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Resend OTP?'));
  expect(actions.onResend).not.toHaveBeenCalled();

  wait(9);
  fireEvent.changeText(box(1), '1');
  fireEvent.press(screen.getByText('Resend OTP?'));
  expect(actions.onResend).toHaveBeenCalledTimes(1);
  expect(typed()).toBe('');
  // Asking puts the keyboard away; the new code can be typed even so.
  const [askedAt] = actions.onResend.mock.invocationCallOrder;
  const {invocationCallOrder: focusedAt} = jest.mocked(TextInput.prototype.focus).mock;
  expect(focusedAt.at(-1)).toBeGreaterThan(askedAt);
  expect(screen.getByText('in 0:30 sec', {exact: false})).toBeOnTheScreen();
});
