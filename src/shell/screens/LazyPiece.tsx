import {type ComponentType, useEffect, useState} from 'react';
import {ErrorBoundary} from '@/ui/overlays';

const RETRY = 3_000;

/** A piece beside the screens, which stand without it: until its code has come, and when it can't be drawn. */
export function LazyPiece({load}: {load: () => Promise<{default: ComponentType}>}) {
  const [Piece, setPiece] = useState<ComponentType>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const begin = () =>
      load().then(
        ({default: piece}) => setPiece(() => piece),
        () => (timer = setTimeout(begin, RETRY)),
      );
    begin();
    return () => clearTimeout(timer);
  }, [load]);
  return Piece && <ErrorBoundary>{({error}) => !error && <Piece />}</ErrorBoundary>;
}
