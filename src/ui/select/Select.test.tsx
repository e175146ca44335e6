import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {HelperViews} from '../overlays/HelperViews';
import {type QualifiedOption, Select, type SelectProps} from './Select';
import type {SelectionTypeName} from './selectionRules';

const [ten, twenty] = ['10', '20'].map((label): QualifiedOption => ({id: label, label}));
const onChange = jest.fn();
beforeEach(() => {
  onChange.mockClear();
});

const phone = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

const show = (props: Partial<SelectProps<QualifiedOption, SelectionTypeName>>) =>
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <Select
        title="Weight"
        selectionType="SINGLE"
        options={[ten, twenty]}
        onChange={onChange}
        {...props}
      />
      <HelperViews />
    </SafeAreaProvider>,
  );
const press = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));

test('a tap, or two in a hurry, chooses once, closes the drawer and keeps the unit', async () => {
  show({value: {...ten, qualifier: 'kg'}, qualifierOptions: ['g', 'kg']});
  await press('10');
  const choice = screen.getByText('20');
  fireEvent.press(choice);
  fireEvent.press(choice);
  await act(async () => {});
  expect(onChange.mock.calls).toEqual([[{...twenty, qualifier: 'kg'}]]);
});

test('several values keep their unit, and a new unit is that of all', async () => {
  const value = [{...ten, qualifier: 'kg'}];
  show({selectionType: 'MULTIPLE', value, qualifierOptions: ['g', 'kg']});
  await press('10');
  await press('20');
  await press('Confirm');
  expect(onChange).toHaveBeenLastCalledWith([
    {...ten, qualifier: 'kg'},
    {...twenty, qualifier: 'kg'},
  ]);
  await press('kg');
  await press('g');
  expect(onChange).toHaveBeenLastCalledWith([{...ten, qualifier: 'g'}]);
});

test.each([
  [undefined, '-- Select --'],
  [ten, '10'],
  [[ten, twenty], '10, 20'],
])('%j shows as "%s"', (value, text) => {
  show({value});
  expect(screen.getByLabelText(`Weight, ${text}`)).toBeOnTheScreen();
});
