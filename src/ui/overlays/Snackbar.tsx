import {useIsFocused} from '@react-navigation/native';
import {createContext, type ReactNode, useContext, useEffect, useId, useRef} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {createStore, useStore} from '@/runtime/storage';
import {useRoomBelow} from '../layout/lowerEdge';
import {PagePress} from '../layout/Touchable';
import {useDimensions} from '../layout/useDimensions';
import {ErrorBoundary} from './ErrorBoundary';
import {snackbar, useSnackbar} from './snackbar';
import {SnackbarStrip} from './SnackbarStrip';

/** The places where the strip can be drawn, the one in front last. */
const places = createStore<readonly string[]>([]);

interface SnackbarProps {
  /** What the strip stands in: a page or the drawer, or an overlay by the place of its content. */
  within?: 'page' | 'top' | 'center' | 'bottom' | 'fill';
}

/** Draws the message strip, unless another place for it lies in front. */
export function Snackbar({within}: SnackbarProps) {
  const place = useId();
  const isInFront = useStore(places, list => list.at(-1) === place);
  const [{visible, data}] = useSnackbar();
  const isShown = isInFront && visible;
  const style = useStripPlace(isShown, within);
  // A press on the message is none on the page.
  const ownPress = useRef(undefined);

  useEffect(() => {
    places.setState(list => [...list, place], true);
    return () => {
      places.setState(list => list.filter(other => other !== place), true);
      if (places.getState().length === 0) snackbar.hide();
    };
  }, [place]);

  return (
    <ErrorBoundary about={data}>
      {({error}) =>
        !error &&
        isInFront && (
          <PagePress value={ownPress}>
            <SnackbarStrip visible={isShown} data={data} style={style} />
          </PagePress>
        )
      }
    </ErrorBoundary>
  );
}

/** It takes room from the content as long as it shows, and so lies on none of its buttons. */
function useStripPlace(isShown: boolean, within: SnackbarProps['within']): StyleProp<ViewStyle> {
  const roomBelow = useRoomBelow();
  const [{safeAreaInsets}] = useDimensions();
  if (!within) return [styles.over, {bottom: safeAreaInsets.bottom}];
  // There is room beside it.
  if (within === 'center') return [styles.over, {top: safeAreaInsets.top}];
  if (!isShown) return styles.over;
  return within === 'page' ? {marginBottom: roomBelow} : {marginTop: safeAreaInsets.top};
}

/** Whether messages have their place around here already. */
export const HasSnackbar = createContext(false);

/** The content of a page, with the place for messages at its lower end. */
export function AboveSnackbar({children}: {children: ReactNode}) {
  if (useContext(HasSnackbar)) return children;
  return (
    <>
      <HasSnackbar value>{children}</HasSnackbar>
      <SnackbarInFront />
    </>
  );
}

const SnackbarInFront = () => useIsFocused() && <Snackbar within="page" />;

const styles = StyleSheet.create({over: {position: 'absolute', left: 0, right: 0}});
