import {cloneElement, type ReactElement, useState} from 'react';
import type {DrawerOptions} from './helperViewEvents';

interface DrawerState extends DrawerOptions {
  visible: boolean;
  component?: ReactElement;
}

let contents = 0;

/** One choice after another is the same component twice: the second must not start from the first. */
const asNew = (content: ReactElement) =>
  cloneElement(content, {key: content.key ?? `content ${++contents}`});

function createActions(setState: (next: (state: DrawerState) => DrawerState) => void) {
  let onGone: DrawerOptions['onGone'];
  const leave = () => {
    const tell = onGone;
    onGone = undefined;
    tell?.();
  };
  return {
    show(content?: ReactElement, options?: DrawerOptions) {
      leave();
      onGone = options?.onGone;
      const next = content && asNew(content);
      setState(({component}) => ({...options, visible: true, component: next ?? component}));
    },
    hide() {
      leave();
      setState(({component, fills}) => ({visible: false, component, fills}));
    },
  };
}

/** A drawer's content and whether it shows. While hidden it keeps its content for the next time. */
export function useDrawer() {
  const [state, setState] = useState<DrawerState>({visible: false});
  const [actions] = useState(() => createActions(setState));
  return [state, actions] as const;
}
