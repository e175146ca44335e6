import {msgParser} from './msgParser';

test.each([
  ['123456 is your OTP', '123456'],
  ['Seller 9876543210, OTP 123456', '123456'],
  ['Your code: 12345678', '123456'],
  ['Call 1800 to order', ''],
])('%s', (message, code) => {
  expect(msgParser(message, 6)).toBe(code);
});
