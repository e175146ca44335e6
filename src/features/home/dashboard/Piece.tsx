import {type ComponentType} from 'react';
import {ErrorBoundary} from '@/ui/overlays';

/** One piece of the dashboard. If it fails it is missing, and the others stay. */
export const Piece = ({of: Content}: {of: ComponentType}) => (
  <ErrorBoundary>{({error}) => !error && <Content />}</ErrorBoundary>
);
