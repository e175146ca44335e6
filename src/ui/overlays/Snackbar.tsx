import {useEffect, useId} from 'react';
import {useHasBottomTabs} from '@/runtime/remote';
import {createStore, useStore} from '@/runtime/storage';
import {TAB_BAR_HEIGHT} from '../layout/lowerEdge';
import {snackbar, useSnackbar} from './snackbar';
import {SnackbarStrip} from './SnackbarStrip';

/** The places where the strip can be drawn, the one in front last. */
const places = createStore<readonly string[]>([]);

interface SnackbarProps {
  /** In an overlay, which would cover the strip of the app and has no tab bar. */
  inOverlay?: boolean;
}

/** Draws the message strip, unless another place for it lies in front. */
export function Snackbar({inOverlay = false}: SnackbarProps) {
  const place = useId();
  const hasBottomTabs = useHasBottomTabs();
  const isInFront = useStore(places, list => list.at(-1) === place);
  const [state] = useSnackbar();

  useEffect(() => {
    places.setState(list => [...list, place], true);
    return () => {
      places.setState(list => list.filter(other => other !== place), true);
      if (places.getState().length === 0) snackbar.hide();
    };
  }, [place]);

  return (
    <SnackbarStrip
      visible={isInFront && state.visible}
      data={state.data}
      bottom={hasBottomTabs && !inOverlay ? TAB_BAR_HEIGHT : 0}
    />
  );
}
