import {fireEvent, render, screen} from '@testing-library/react-native';
import {ChipsFilter, FilterChips} from './chipRows';
import {Chips} from './Chips';
import {ListingCardText} from './ListingCard';

test.each([
  [0, '0'],
  ['12', '12'],
  [undefined, null],
  [null, null],
  ['many', null],
])('a chip with the count %p shows %p', (count, shown) => {
  render(<Chips label="Active" count={count} />);
  expect(screen.queryByText(/^(\d+|many)$/)?.props.children ?? null).toEqual(
    shown === null ? null : count,
  );
});

test('a pressed chip of a row reports itself; the row keeps its selection', () => {
  const items = ['Active', 'Blocked'].map((label, index) => ({
    label,
    selected: index === 0,
    data: {},
  }));
  const onChipPress = jest.fn();
  render(<FilterChips filterChips={{items}} onChipPress={onChipPress} />);
  fireEvent.press(screen.getByLabelText('Blocked filter'));
  expect(onChipPress).toHaveBeenCalledWith({index: 1, selectedLabel: 'Blocked'});
  screen.getByLabelText('Active filter selected');

  screen.rerender(<FilterChips filterChips={{items: []}} onChipPress={onChipPress} />);
  expect(screen.toJSON()).toBeNull();
});

test('a row that loads shows none of its chips', () => {
  const options = [{label: 'Active', selected: true}];
  render(<ChipsFilter options={options} onChange={() => {}} loading />);
  expect(screen.queryByText('Active')).not.toBeOnTheScreen();
});

test("a style of the caller's takes the place of the line's margin", () => {
  render(
    <>
      <ListingCardText>SKU</ListingCardText>
      <ListingCardText style={{padding: 2}}>Price</ListingCardText>
    </>,
  );
  expect(screen.getByText('SKU')).toHaveStyle({marginTop: 4});
  expect(screen.getByText('Price')).not.toHaveStyle({marginTop: 4});
});
