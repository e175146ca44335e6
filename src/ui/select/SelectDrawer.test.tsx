import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {FORM_ACTION, FormSelectDrawer, type FormSelectDrawerProps} from './FormSelectDrawer';
import {SelectDrawer, type SelectDrawerProps, type SelectOption} from './SelectDrawer';
import type {SelectionTypeName} from './selectionRules';

const options = ['Delhi', 'Pune East', 'Pune West', 'Agra'].map((label, index) => ({
  id: index + 1,
  label,
}));
const [, , west, agra] = options;

const onChange = jest.fn();
const onConfirm = jest.fn();
beforeEach(() => {
  jest.clearAllMocks();
});

const drawer = (props: Partial<SelectDrawerProps<SelectOption, SelectionTypeName>>) => (
  <SelectDrawer
    title="Warehouse"
    selectionType="SINGLE"
    options={options}
    onChange={onChange}
    onCancel={() => {}}
    {...props}
  />
);
const press = (label: string) => fireEvent.press(screen.getByText(label));
const shown = () => options.map(({label}) => label).filter(label => screen.queryByText(label));

test.each([
  ['SINGLE', west, agra],
  ['SINGLE', agra, undefined],
  ['SINGLE_STRICT', agra, agra],
] as const)('%s: a tap reports the choice at once', (selectionType, value, choice) => {
  render(drawer({selectionType, value}));
  press('Agra');
  expect(onChange.mock.calls).toEqual([[choice]]);
});

test('several options are reported together, and outlive a redraw of the screen', () => {
  const {rerender} = render(drawer({selectionType: 'MULTIPLE', value: [agra, west]}));
  press('Agra');
  press('Delhi');
  rerender(drawer({selectionType: 'MULTIPLE', value: [agra, west], options: [...options]}));
  expect(onChange).not.toHaveBeenCalled();
  press('Confirm');
  expect(onChange.mock.calls).toEqual([[[options[0], west]]]);
});

test('a search keeps the options with every word, and a cleared box shows all at once', () => {
  render(drawer({searchable: true, value: agra}));
  const box = screen.getByPlaceholderText('Search...');
  fireEvent.changeText(box, 'west pune');
  act(() => jest.advanceTimersByTime(200));
  expect(shown()).toEqual(['Pune West']);
  press('Pune West');
  expect(onChange.mock.calls).toEqual([[west]]);
  fireEvent.changeText(box, '');
  expect(shown()).toHaveLength(4);
});

const formDrawer = (props: Partial<FormSelectDrawerProps>) => (
  <FormSelectDrawer
    title="Size"
    allowed_values={{s: 'Small', m: 'Medium', l: 'Large'}}
    onConfirm={onConfirm}
    onCancel={() => {}}
    {...props}
  />
);

test.each([
  ['the first option when none is stored', 'SINGLE_SELECT', [], '', ['s']],
  ['the stored option', 'SINGLE_SELECT', ['l'], '', ['l']],
  ['another option after a tap', 'SINGLE_SELECT', ['l'], 'Medium', ['m']],
  ['what is left of several stored', 'MULTI_SELECT', ['s', 'l'], 'Small', ['l']],
  ['nothing', 'MULTI_SELECT', ['s'], 'Small', []],
] as const)('"Confirm" reports %s', (_what, action, stored, tapped, chosen) => {
  const asValues = (keys: readonly string[]) => keys.map(value => ({value}));
  render(formDrawer({action: FORM_ACTION[action], default_value: asValues(stored)}));
  if (tapped) {
    press(tapped);
  }
  expect(onConfirm).not.toHaveBeenCalled();
  press('Confirm');
  expect(onConfirm.mock.calls).toEqual([[asValues(chosen)]]);
});

test('a form select has a search box from its threshold on', () => {
  const {rerender} = render(formDrawer({action: FORM_ACTION.SINGLE_SELECT}));
  expect(screen.queryByPlaceholderText('Search...')).not.toBeOnTheScreen();
  rerender(formDrawer({action: FORM_ACTION.SINGLE_SELECT, threshold: 3}));
  expect(screen.getByPlaceholderText('Search...')).toBeOnTheScreen();
});
