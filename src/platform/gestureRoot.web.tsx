import {type ReactNode} from 'react';

/** Browsers need none: the library comes with the first screen that has a gesture. */
export const GestureRoot = ({children}: {children: ReactNode}) => children;
