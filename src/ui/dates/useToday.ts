import dayjs from 'dayjs';
import {useState} from 'react';
import {useRenewal} from '@/runtime/renewal';

const startOfToday = () => dayjs().startOf('day');

/** The day it is. It changes at midnight, under an open screen too. */
export function useToday() {
  const [today, setToday] = useState(startOfToday);
  useRenewal(() => setToday(startOfToday()));
  return today;
}
