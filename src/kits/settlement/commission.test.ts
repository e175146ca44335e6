import {deductionsOf, isKinnaboVertical} from './commission';

const fee = (display_name: string, value: number | string) => ({type: 'fee', display_name, value});

test.each([
  [
    [
      fee('Commission Fee', 50),
      fee('Fixed Fee', '10'),
      fee('Collection Fee', 5.5),
      fee('Shipping fee', 60),
    ],
    {total: 125.5, names: '(Commission, Fixed, Collection & Shipping fees)'},
  ],
  [[fee('Commission Fee', 50)], {total: 50, names: '(Commission fee)'}],
  [[{type: 'charge', display_name: 'Selling Price', value: 500}], {total: 0}],
])('all fees together are %#', (fields, deductions) => {
  expect(deductionsOf({fields})).toMatchObject(deductions);
});

test('a vertical is of the sibling marketplace when its name begins so', () => {
  const names = ['kinnabo_saree', 'KINNABO_KURTA', 'saree_like_kinnabo', undefined];
  expect(names.map(isKinnaboVertical)).toEqual([true, true, false, false]);
});
