import dayjs from 'dayjs';
import {useEffect, useState} from 'react';
import {useRenewal} from '@/runtime/renewal';

const startOfToday = () => dayjs().startOf('day');

/** The day it is. It changes at midnight, under an open screen too. */
export function useToday() {
  const [today, setToday] = useState(startOfToday);
  const look = () => setToday(startOfToday());
  useEffect(() => {
    const timer = setTimeout(look, today.add(1, 'day').diff(dayjs()));
    return () => clearTimeout(timer);
  }, [today]);
  // While a phone sleeps, its timers stand still.
  useRenewal(look);
  return today;
}
