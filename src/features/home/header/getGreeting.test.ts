import {getGreeting} from './getGreeting';

test.each([
  ['04:59', 'Welcome Back'],
  ['05:00', 'Good Morning'],
  ['11:59', 'Good Morning'],
  ['12:00', 'Good Afternoon'],
  ['16:59', 'Good Afternoon'],
  ['17:00', 'Good Evening'],
  ['22:59', 'Good Evening'],
  ['23:00', 'Welcome Back'],
])('at %s: %s', (time, message) => {
  expect(getGreeting(new Date(`2026-01-15T${time}:00`)).message).toBe(message);
});
