/*
 * Exercises a section that keeps its own state, one that its caller controls, and several under a
 * list handler. A shut body draws no children, so the tests read from the body's text whether a
 * section is open.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Expandable} from './Expandable';

/**
 * Header and body reach their section through context, so they work from inside a component of
 * their own.
 */
const Fees = ({title = 'Fees'}) => (
  <>
    <Expandable.Header>
      <Text>{title}</Text>
    </Expandable.Header>
    <Expandable.Body>
      <Text>{title} of this order</Text>
    </Expandable.Body>
  </>
);

test('a section opens and closes by itself, and tells', () => {
  const onExpand = jest.fn();
  render(
    <Expandable onExpand={onExpand}>
      <Fees />
    </Expandable>,
  );
  const header = screen.getByRole('button', {name: 'Fees', expanded: false});
  fireEvent.press(header);
  screen.getByText('Fees of this order');
  fireEvent.press(header);
  expect(screen.queryByText('Fees of this order')).not.toBeOnTheScreen();
  expect(onExpand.mock.calls).toEqual([[true], [false]]);
});

test('a section that its caller controls waits for him', () => {
  render(
    <Expandable shouldExpand={false}>
      <Fees />
    </Expandable>,
  );
  // The press changes the section's own state, but the given `shouldExpand` of false outranks it.
  fireEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('Fees of this order')).not.toBeOnTheScreen();
});

// The last two columns are what is open after one press on 2 and after another. SINGLE keeps just
// 0 of [0, 3] at the start, swaps it for 2, then has none. MULTIPLE starts with both, adds 2 and
// takes it out again.
test.each([
  ['SINGLE', [2], []],
  ['MULTIPLE', [0, 2, 3], [0, 3]],
] as const)('in a %s list 0 and 3 start open, 2 is pressed twice', (type, once, twice) => {
  const titles = ['Fees', 'Taxes', 'Offers', 'Refunds'];
  render(
    <Expandable.ListHandler type={type} initialExpand={[0, 3]}>
      {({isExpanded, onExpand}) =>
        titles.map((title, index) => (
          <Expandable key={title} shouldExpand={isExpanded(index)} onExpand={() => onExpand(index)}>
            <Fees title={title} />
          </Expandable>
        ))
      }
    </Expandable.ListHandler>,
  );
  // Gives the indexes of the open sections; the empty array drops a shut one from the result.
  const openOnes = () =>
    titles.flatMap((title, index) => (screen.queryByText(`${title} of this order`) ? [index] : []));
  expect(openOnes()).toEqual(type === 'SINGLE' ? [0] : [0, 3]);

  const offers = screen.getByRole('button', {name: 'Offers'});
  fireEvent.press(offers);
  expect(openOnes()).toEqual(once);
  fireEvent.press(offers);
  expect(openOnes()).toEqual(twice);
});
