import dayjs from 'dayjs';
import {useEffect, useState} from 'react';

/** The day it is. It changes at midnight, under an open screen too. */
export function useToday() {
  const [today, setToday] = useState(() => dayjs().startOf('day'));
  useEffect(() => {
    const timer = setTimeout(
      () => setToday(dayjs().startOf('day')),
      today.add(1, 'day').diff(dayjs()),
    );
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
