import {Failure} from './Failure';

interface RefreshFailureProps {
  /** What is shown, as `useLoad` gives it. */
  of: {error?: unknown; data?: unknown; reload?: () => unknown};
}

/** Above what stays where asking for it again has failed. */
export const RefreshFailure = ({of: {error, data, reload}}: RefreshFailureProps) =>
  error && data != null ? <Failure inline message="Could not refresh." onRetry={reload} /> : null;
