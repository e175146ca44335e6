import {sortByOrder} from './sortByOrder';

test('numbers and texts count alike, what has no order comes first', () => {
  const cards = [
    {key: 'PRICING', order: 2},
    {key: 'STOCK'},
    {key: 'CATALOGUE', order: '1'},
    {key: 'MORE', order: null},
  ];
  expect(sortByOrder(cards).map(({key}) => key)).toEqual(['STOCK', 'MORE', 'CATALOGUE', 'PRICING']);
  expect(sortByOrder(null)).toEqual([]);
});
