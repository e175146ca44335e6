import {EveningIcon, MorningIcon, NightIcon, NoonIcon} from './icons';

const greetings = [
  {from: 23, message: 'Welcome Back', Icon: NightIcon},
  {from: 17, message: 'Good Evening', Icon: EveningIcon},
  {from: 12, message: 'Good Afternoon', Icon: NoonIcon},
  {from: 5, message: 'Good Morning', Icon: MorningIcon},
];

/** By the phone's own clock. */
export const getGreeting = (date = new Date()) =>
  greetings.find(({from}) => date.getHours() >= from) ?? greetings[0];
