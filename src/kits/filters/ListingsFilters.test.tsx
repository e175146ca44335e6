/*
 * Drives the whole panel through the screen: each test opens it over a list already filtered by
 * tier, presses or types, and reads what "Apply" hands to `onChange`. The host keeps the request
 * in state, so that `show` can play a server reply that comes while the panel is open. `apply`
 * ends a test, as it slides the panel out.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {renderFeature} from '@test/renderFeature';
import {ListingsFilters} from './ListingsFilters';
import {type AppliedFilter, type FilterCategory, type FiltersRequest} from './model';

/**
 * Counted from 0, so a brand's number is also its `index` in the category.
 */
const names = (count: number) => Array.from({length: count}, (_, index) => `Brand ${index}`);

/**
 * The last value has index 15 but is the first row once a search has hidden the others. Its
 * bracket and full stop would also have a meaning in a regular expression.
 */
const brand: FilterCategory = {
  id: 'brand',
  name: 'Brand',
  selectionType: 'MULTIPLE',
  subCategoryViewType: 'SEARCHABLE_LIST',
  subCategories: {
    loading: false,
    data: [...names(15), 'Dr. Reddy (Life)'].map((name, index) => ({id: name, name, index})),
  },
};

const price: FilterCategory = {
  id: 'ssp',
  name: 'Price',
  selectionType: 'RANGE',
  subCategories: {loading: false, data: {minValue: 100, maxValue: 1000, prefix: '₹'}},
};

/**
 * Without `data` the values have not come yet. Here the id is a boolean, while the applied filter
 * below has it as the text "true"; the two must still match.
 */
const tier = (data?: {id: boolean; name: string; index: number}[]): FilterCategory => ({
  id: 'listing_tier',
  name: 'Tier',
  selectionType: 'SINGLE',
  subCategories: {loading: false, data},
});

const tierByChip: AppliedFilter = {
  id: 'listing_tier',
  name: 'Tier',
  selectionType: 'SINGLE',
  subCategories: [{id: 'true', name: 'Surelane', selected: true}],
};

const offer = (...categories: FilterCategory[]): FiltersRequest => ({
  loading: false,
  data: {selectedCategory: {index: 0}, categories},
});

const onChange = jest.fn();
/**
 * Set anew at each render of the host, so it can be called only after `openPanel`.
 */
let show: (request: FiltersRequest) => void;

/** The panel over a list that is filtered by a chip; the filter's values are not loaded yet. */
function openPanel(request: FiltersRequest) {
  renderFeature('Listings', function Host() {
    const [filtersReq, setRequest] = useState(request);
    show = next => act(() => setRequest(next));
    return (
      <ListingsFilters
        filtersReq={filtersReq}
        appliedFilters={[tierByChip]}
        subCategoryFetchers={{listing_tier: () => {}}}
        onChange={onChange}
        onClose={() => {}}
      />
    );
  });
}

/**
 * Gives the outcome by category id: the chosen values' ids for a list, the selected span for a
 * range.
 */
function apply() {
  // There are two "Apply" buttons, in the bar and in the footer; either would do.
  fireEvent.press(screen.getAllByText('Apply')[0]);
  // `onChange` is called only after the slide of 300 ms, so the clock has to reach it first.
  act(() => jest.advanceTimersByTime(300));
  const [applied] = onChange.mock.lastCall as [AppliedFilter[]];
  return Object.fromEntries(
    applied.map(({id, subCategories}) => [
      id,
      Array.isArray(subCategories)
        ? subCategories.map(value => value.id)
        : subCategories.selectedRange,
    ]),
  );
}

test('a filter whose category was never opened stays when another one joins it', () => {
  openPanel(offer(brand, tier()));
  fireEvent.press(screen.getByText('Brand 3'));
  // The tier has no values to read a choice from, so `getFiltersApplied` leaves it out; it is here
  // because `withUnseen` puts it back.
  expect(apply()).toEqual({brand: ['Brand 3'], listing_tier: ['true']});
});

test('nothing is lost by "Apply" before the filters have come', () => {
  openPanel({loading: true});
  expect(apply()).toEqual({listing_tier: ['true']});
});

test('values that come late show what is applied, but not after "Clear All"', () => {
  // Built from the same brand and tier as the first offer, now with the tier's values in it.
  const loaded = offer(brand, tier([{id: true, name: 'Surelane', index: 0}]));
  openPanel(offer(brand, tier()));
  fireEvent.press(screen.getByText('Tier'));
  show(loaded);
  expect(screen.getByRole('radio', {name: 'Surelane'})).toBeChecked();

  fireEvent.press(screen.getByText('Clear All'));
  // Opens the tier whichever category clearing has left selected.
  fireEvent.press(screen.getByText('Tier'));
  expect(screen.getByRole('radio', {name: 'Surelane'})).not.toBeChecked();
  // After clearing, the tier must not come back as an unseen filter either.
  expect(apply()).toEqual({});
});

test('a category keeps its choice when the server has found one more before it', () => {
  openPanel(offer(brand));
  fireEvent.press(screen.getByText('Brand 3'));
  // The brand moves from index 0 to 1. Both its choice and its being open have to follow the id
  // and not the place.
  show(offer(price, brand));
  expect(screen.getByRole('checkbox', {name: 'Brand 3'})).toBeChecked();
  expect(apply()).toEqual({brand: ['Brand 3'], listing_tier: ['true']});
});

test('a search takes every character as it is, and a choice in it reaches the right value', () => {
  openPanel(offer(brand));
  // Other case than the name, and an open bracket that a regular expression would reject.
  fireEvent.changeText(screen.getByLabelText('Search Brand'), 'REDDY (');
  expect(screen.queryByText('Brand 0')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('Dr. Reddy (Life)'));
  expect(apply()).toMatchObject({brand: ['Dr. Reddy (Life)']});
});

test('a number can be typed whole though its beginning lies out of the range', () => {
  openPanel(offer(price));
  const [least, most] = ['100', '1000'].map(end => screen.getByDisplayValue(end));
  fireEvent.changeText(least, '200');
  // 7 and 70 lie below the least value of 100, and below the 200 just typed. Correcting them at
  // once would make 700 impossible to type.
  for (const typed of ['7', '70', '700']) {
    fireEvent.changeText(most, typed);
    expect(most).toHaveDisplayValue(typed);
  }
  expect(screen.getByText('₹200 to ₹700')).toBeOnTheScreen();
  fireEvent.changeText(most, '7000');
  // Leaving the field is what brings 7000 back to the end of the range, 1000.
  fireEvent(most, 'blur');
  expect(most).toHaveDisplayValue('1000');
  // The upper end is the range's own again, but 200 differs from 100, so the range still counts as
  // applied.
  expect(apply()).toMatchObject({ssp: {minValue: 200, maxValue: 1000}});
});
