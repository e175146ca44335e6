import dayjs from 'dayjs';
import {getPaymentDurationFilters} from './durations';

test('on the last day of a month the month before is still offered, whole', () => {
  const [current, last, , , , , custom] = getPaymentDurationFilters(dayjs('2024-03-31'));
  expect(current).toEqual({
    id: 'CURRENT_MONTH',
    label: '1 Mar - 31 Mar 2024',
    startDate: '2024-03-01',
    endDate: '2024-03-31',
  });
  expect(last).toEqual({
    id: 'LAST_1_MONTH',
    label: 'Feb 2024',
    startDate: '2024-02-01',
    endDate: '2024-02-29',
  });
  expect(custom.startDate).toBeUndefined();
});

test('a picked period stands in the place of the current month', () => {
  const period = {startDate: new Date(2024, 10, 3), endDate: new Date(2024, 10, 10)};
  expect(getPaymentDurationFilters(dayjs(), period)[0]).toMatchObject({
    label: '3 Nov - 10 Nov 2024',
    startDate: '2024-11-03',
    endDate: '2024-11-10',
  });
});
