import dayjs from 'dayjs';
import {type FieldValue, OTC_FIELDS} from './fields';

const inMonths = (count: number) => dayjs().add(count, 'month').toDate();

test.each<[string, FieldValue, string | undefined]>([
  ['batch_number', 'AB-12 | 3_4', undefined],
  ['batch_number', 'AB.12', 'Enter a valid Batch Number'],
  ['batch_number', '', 'Enter a valid Batch Number'],
  ['manufacturer_name', 'Sehat Labs Pune 411005', undefined],
  ['manufacturer_name', 'Sehat Labs, Pune, 411005', 'Enter a valid manufacturer details'],
  ['expiry_date', inMonths(2), 'Expiry date must be over 3 months away'],
  ['expiry_date', inMonths(4), undefined],
  ['expiry_date', inMonths(150 * 12), 'The expiry date should be < 100 years'],
  ['quantity', '0', 'Enter a quantity > 0'],
  ['quantity', '.5', undefined],
])('%s %p: %p', (name, value, message) => {
  const field = OTC_FIELDS.find(({key}) => key === name);
  expect(field?.validations.find(({check}) => !check(value))?.errorMsg).toBe(message);
});
