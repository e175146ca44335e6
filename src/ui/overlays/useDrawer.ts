import {type ReactElement, useState} from 'react';
import type {DrawerOptions} from './helperViewEvents';

interface DrawerState extends DrawerOptions {
  visible: boolean;
  component?: ReactElement;
}

/** A drawer's content and whether it shows. While hidden it keeps its content for the next time. */
export function useDrawer() {
  const [state, setState] = useState<DrawerState>({visible: false});
  const [actions] = useState(() => ({
    show: (content?: ReactElement, options?: DrawerOptions) =>
      setState(({component}) => ({
        ...options,
        visible: true,
        component: content ?? component,
      })),
    hide: () => setState(({component}) => ({visible: false, component})),
  }));
  return [state, actions] as const;
}
