import {useEffect, useState} from 'react';
import {Failure} from '@/ui/display';

/** By then a seller begins to wonder. */
const LATE = 5_000;

interface LoadNoticeProps {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Says that the dashboard is late, or could not be had. */
export function LoadNotice({hasFailed, onRetry}: LoadNoticeProps) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), LATE);
    return () => clearTimeout(timer);
  }, []);

  if (!hasFailed && !isLate) return null;
  return (
    <Failure
      message={
        hasFailed
          ? 'Your dashboard could not be loaded. Please check your network.'
          : 'This takes longer than usual. Please check your network.'
      }
      onRetry={hasFailed ? onRetry : undefined}
      style={{minHeight: 0}}
    />
  );
}
