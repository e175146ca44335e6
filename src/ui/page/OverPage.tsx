import {createContext, type ReactNode, useContext, useLayoutEffect, useRef, useState} from 'react';
import {PagePress} from '../layout/Touchable';

const Place = createContext<((content: ReactNode) => void) | null>(null);

/** Every page has this place over it. */
export function PlaceOverPage({children}: {children: ReactNode}) {
  const [content, show] = useState<ReactNode>(null);
  const press = useRef(undefined);
  return (
    <Place value={show}>
      <PagePress value={press}>
        {children}
        {content}
      </PagePress>
    </Place>
  );
}

/**
 * Draws its content over the whole page, wherever on it this stands: a panel that a tab opens, for
 * example. One at a time; the content lays itself out, as `StyleSheet.absoluteFill`.
 */
export function OverPage({children}: {children: ReactNode}) {
  const show = useContext(Place);
  useLayoutEffect(() => show?.(children), [show, children]);
  useLayoutEffect(() => () => show?.(null), [show]);
  return show ? null : children;
}
