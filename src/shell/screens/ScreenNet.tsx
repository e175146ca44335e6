import {useRoute} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {ErrorBoundary} from '@/ui/overlays';
import {FailedScreen} from './FailedScreen';

/** A screen that cannot be drawn leaves the rest of the app as it is, and can be tried again. */
export function ScreenNet({children}: {children: ReactNode}) {
  // A link may lead here for another record.
  const {params} = useRoute();
  return (
    <ErrorBoundary about={params}>
      {({error}, {reset}) => (error ? <FailedScreen onRetry={reset} /> : children)}
    </ErrorBoundary>
  );
}
