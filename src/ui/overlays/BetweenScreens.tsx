import {useState} from 'react';
import {SecondTap} from '../layout/SecondTap';
import {snackbar} from './snackbar';
import {useLeavingScreen} from './useLeavingScreen';

/** What a screen leaves behind stays off the next one: its open question, and a second tap on its last button. */
export function BetweenScreens() {
  const [left, setLeft] = useState(0);
  useLeavingScreen(true, () => {
    snackbar.leaveScreen();
    setLeft(count => count + 1);
  });
  return left > 0 && <SecondTap of={left} after="opening" />;
}
