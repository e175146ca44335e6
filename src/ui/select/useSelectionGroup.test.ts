import {act, renderHook} from '@testing-library/react-native';
import {groupOf, SELECTION_GROUP_TYPE, toggled} from './selectionRules';
import {useSelectionGroup} from './useSelectionGroup';

const {SINGLE, SINGLE_STRICT, MULTIPLE} = SELECTION_GROUP_TYPE;

/** 'aBc' is three items with the second one marked. */
const itemsOf = (marks: string) =>
  [...marks].map(letter => ({label: letter.toLowerCase(), selected: letter < 'a'}));
const marksOf = (items: {label: string; selected?: boolean}[]) =>
  items.map(({label, selected}) => (selected ? label.toUpperCase() : label)).join('');

test.each([
  [SINGLE, 'aBc', 1, 'abc', -1],
  [SINGLE, 'aBc', 2, 'abC', 2],
  [SINGLE, 'aBc', -1, 'abc', -1],
  [SINGLE_STRICT, 'aBc', 1, 'aBc', 1],
  [SINGLE_STRICT, 'aBc', 2, 'abC', 2],
  [SINGLE_STRICT, 'aBc', -1, 'abc', -1],
  [MULTIPLE, 'aBc', 1, 'abc', 1],
  [MULTIPLE, 'aBc', 2, 'aBC', 1],
])('type %s: %s with a tap at %s becomes %s', (type, before, position, after, selected) => {
  const group = toggled(groupOf(itemsOf(before), type), type, position);
  expect(marksOf(group.items)).toBe(after);
  expect(group.selected).toBe(selected);
});

test.each([
  [SINGLE, 'aBC', 'aBc', 1],
  [SINGLE, 'abc', 'abc', -1],
  [SINGLE_STRICT, 'aBC', 'aBc', 1],
  [SINGLE_STRICT, 'abc', 'Abc', 0],
  [SINGLE_STRICT, '', '', -1],
  [MULTIPLE, 'aBC', 'aBC', 1],
])('type %s: loading %s gives %s', (type, before, after, selected) => {
  const group = groupOf(itemsOf(before), type);
  expect(marksOf(group.items)).toBe(after);
  expect(group.selected).toBe(selected);
});

test('taps in one handler add up, and each answers the selection it made', () => {
  const {result} = renderHook(() =>
    useSelectionGroup<{label: string; selected: boolean}>(MULTIPLE),
  );
  act(() => {
    const [, actions] = result.current;
    expect(marksOf(actions.setItems(itemsOf('aBc')).items)).toBe('abc');
    actions.toggleSelection(0);
    expect(marksOf(actions.toggleSelection(2).items)).toBe('AbC');
  });
  expect(marksOf(result.current[0].items)).toBe('AbC');
});
