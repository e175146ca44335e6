import {forgetSlips, withoutSlips, withSlips} from './functionsInParams';

test('functions reach the screen past a navigator that keeps only plain data', () => {
  const onSelect = jest.fn();
  const tracker = {page: {clients: [{track: jest.fn()}]}};
  const record = {id: 'A', tags: [1, null]};
  const given = {id: 'A', onSelect, tracker, record};

  const kept = withSlips(given);
  expect(JSON.parse(JSON.stringify(kept))).toEqual(kept);
  const received = withoutSlips(kept) as typeof given;
  expect(received).toEqual(given);
  expect(received.onSelect).toBe(onSelect);

  forgetSlips(kept);
  expect(withoutSlips(kept)).toEqual({id: 'A', record});

  const plain = {record};
  expect(withoutSlips(plain)).toBe(plain);
});
