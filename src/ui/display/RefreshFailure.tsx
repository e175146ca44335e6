import {useState} from 'react';
import {SecondTap} from '../layout/SecondTap';
import {Failure} from './Failure';

interface RefreshFailureProps {
  /** What is shown, as `useLoad` gives it. */
  of: {error?: unknown; data?: unknown; reload?: () => unknown};
}

/** Above what stays where asking for it again has failed. */
export function RefreshFailure({of: {error, data, reload}}: RefreshFailureProps) {
  const hasFailed = !!error && data != null;
  const [hasMoved, setHasMoved] = useState(hasFailed);
  if (hasFailed && !hasMoved) setHasMoved(true);
  return (
    <>
      {hasFailed && <Failure inline message="Could not refresh." onRetry={reload} />}
      {/* What stands below moves as it comes and goes. */}
      {hasMoved && <SecondTap of={hasFailed} />}
    </>
  );
}
