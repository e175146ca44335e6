jest.unmock('./buildValues');
jest.mock('expo-constants', () => ({expoConfig: {extra: {}}}));

test('an update without the values of a build does not start, so that the phone goes back', () => {
  expect(() => jest.requireActual('./buildValues')).toThrow('without the values of its build');
});
