/*
 * Tests Input and TextField by what a user or a screen reader finds: the limit with its counter,
 * the clearing cross, the disabled value, and the name and error taken from a surrounding Field. A
 * single onChangeText mock is shared, so its calls are cleared after each test.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import {Field} from './Field';
import {Input, type InputProps} from './Input';
import {TextField} from './TextField';

const onChangeText = jest.fn();
afterEach(() => onChangeText.mockClear());

/**
 * The given props come last, so a case may replace the name or the handler.
 */
const renderInput = (props: InputProps) =>
  render(<Input accessibilityLabel="SKU" onChangeText={onChangeText} {...props} />);

// The columns are the stored value, the text the box reports, and whether the caller hears of it.
test.each([
  ['12345', '123456', false],
  ['12345', '1234', true],
  // Stored when the limit was higher: it can be shortened letter by letter.
  ['12345678', '1234567', true],
  ['12345678', '123456789', false],
])('with a limit of 5, %s becomes %s: %p', (value, typed, isTaken) => {
  const limited = {value, charLimit: 5, onChangeText};
  render(
    <>
      <Input accessibilityLabel="SKU" {...limited} />
      <TextField accessibilityLabel="SKU" {...limited} />
    </>,
  );
  for (const box of screen.getAllByLabelText('SKU')) fireEvent.changeText(box, typed);
  // A text that is too long is dropped whole, not cut to the limit, so the handler gets either the
  // typed text or no call.
  expect(onChangeText.mock.calls).toEqual(isTaken ? [[typed], [typed]] : []);
  // The value prop never changes here, so the counters keep the stored length, even when that
  // reads 8/5.
  expect(screen.getAllByText(`${value.length}/5`)).toHaveLength(2);
});

test('the cross is there while a filled box has the focus, and empties it', () => {
  renderInput({value: 'NK-204', clearable: true, charLimit: 10});
  expect(screen.queryByLabelText('Clear')).not.toBeOnTheScreen();

  fireEvent(screen.getByLabelText('SKU'), 'focus');
  fireEvent.press(screen.getByLabelText('Clear'));
  expect(onChangeText).toHaveBeenCalledWith('');

  // The value is still 'NK-204', since nothing passed the '' back in. It is therefore the lost
  // focus alone that removes the cross.
  fireEvent(screen.getByLabelText('SKU'), 'blur');
  expect(screen.queryByLabelText('Clear')).not.toBeOnTheScreen();
});

test('a disabled value is a text one can read, a password is not', () => {
  renderInput({value: 'NK-204', disabled: true});
  expect(StyleSheet.flatten(screen.getByText('NK-204').props.style).color).toBe('#C1C7D0');
  expect(screen.queryByLabelText('SKU')).not.toBeOnTheScreen();

  // Six letters give six dots, so the length stays visible while the letters do not.
  screen.rerender(<Input value="secret" disabled secureTextEntry />);
  screen.getByText('••••••');
});

test("a text box goes by its field's label, and tells what is wrong with it", () => {
  render(
    <Field label="Brand" error="This field is mandatory">
      <TextField />
    </Field>,
  );
  // The box is given no name of its own; 'Brand' reaches it through FieldContext.
  const box = screen.getByLabelText('Brand');
  expect(box.type).toBe('TextInput');
  expect(box.props.accessibilityHint).toBe('This field is mandatory');
  screen.getByText('This field is mandatory');
});
