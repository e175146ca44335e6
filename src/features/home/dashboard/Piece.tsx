import {type ComponentType} from 'react';
import {ErrorBoundary} from '@/ui/overlays';

/** One piece of the dashboard. If it fails it is missing, and the others stay. */
export function Piece({of: Content}: {of: ComponentType}) {
  // The same element at each drawing: the piece is drawn anew for its own reasons only.
  const content = <Content />;
  return <ErrorBoundary>{({error}) => !error && content}</ErrorBoundary>;
}

export const Pieces = ({of: contents}: {of: readonly ComponentType[]}) =>
  contents.map((Content, position) => <Piece key={position} of={Content} />);
