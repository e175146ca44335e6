import {useEffect, useId} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {createStore, useStore} from '@/runtime/storage';
import {useHighestFoot} from '../layout/foot';
import {TAB_BAR_HEIGHT} from '../layout/lowerEdge';
import {useDimensions} from '../layout/useDimensions';
import {ErrorBoundary} from './ErrorBoundary';
import {snackbar, useSnackbar} from './snackbar';
import {SnackbarStrip} from './SnackbarStrip';

/** The places where the strip can be drawn, the one in front last. */
const places = createStore<readonly string[]>([]);

interface SnackbarProps {
  /** Where the content of the overlay sits that the strip stands in. */
  overlay?: 'top' | 'center' | 'bottom' | 'fill';
}

/** Draws the message strip, unless another place for it lies in front. */
export function Snackbar({overlay}: SnackbarProps) {
  const place = useId();
  const isInFront = useStore(places, list => list.at(-1) === place);
  const [{visible, data}] = useSnackbar();
  const isShown = isInFront && visible;
  const style = useStripPlace(isShown, overlay);

  useEffect(() => {
    places.setState(list => [...list, place], true);
    return () => {
      places.setState(list => list.filter(other => other !== place), true);
      if (places.getState().length === 0) snackbar.hide();
    };
  }, [place]);

  return (
    <ErrorBoundary about={data}>
      {({error}) => !error && <SnackbarStrip visible={isShown} data={data} style={style} />}
    </ErrorBoundary>
  );
}

/** Clear of every button: above the tab bar or the screen's foot; in an overlay beside its content. */
function useStripPlace(isShown: boolean, overlay: SnackbarProps['overlay']): StyleProp<ViewStyle> {
  const hasBottomTabs = useHasBottomTabs();
  const foot = useHighestFoot();
  const [{safeAreaInsets}] = useDimensions();
  if (overlay === 'center') return [styles.over, {top: safeAreaInsets.top}];
  // There it takes room from the content, as long as it shows.
  if (overlay) return isShown ? {marginTop: safeAreaInsets.top} : styles.over;
  const tabBar = hasBottomTabs ? TAB_BAR_HEIGHT : 0;
  return [styles.over, {bottom: Math.max(safeAreaInsets.bottom + tabBar, foot)}];
}

const styles = StyleSheet.create({over: {position: 'absolute', left: 0, right: 0}});
