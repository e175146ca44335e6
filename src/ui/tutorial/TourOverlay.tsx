import isEqual from 'fast-deep-equal';
import {type RefObject, useEffect, useState} from 'react';
import {type LayoutRectangle, StyleSheet, View} from 'react-native';
import {useStore} from 'zustand';
import {measureInWindow} from '../layout/measureInWindow';
import {useDimensions} from '../layout/useDimensions';
import {ModalBase} from '../overlays/ModalBase';
import {Spotlight} from './Spotlight';
import {Tooltip} from './Tooltip';
import type {Tour} from './tour';

const GAP = 8;
/** Kept for the sentence and its buttons when the element leaves none, or lies outside the window. */
const MIN_ROOM = 160;

/** On the side of the element that has more room. */
function besideFrame({y, height}: LayoutRectangle, windowHeight: number, edge: number) {
  const below = windowHeight - y - height;
  const within = (distance: number) =>
    Math.min(Math.max(distance, edge) + GAP, windowHeight - MIN_ROOM);
  return below > y ? {top: within(y + height)} : {bottom: within(windowHeight - y)};
}

interface TourOverlayProps {
  tour: Tour;
  onStop(): void;
}

/** Shows the step that the tour has reached: its element lit, its sentence beside it. */
export function TourOverlay({tour, onStop}: TourOverlayProps) {
  const {steps, current} = useStore(tour.store);
  const frame = useFrame(current?.element);
  const [{height, safeAreaInsets}] = useDimensions();
  if (!current) return null;

  const previous = steps.findLast(({order}) => order < current.order);
  const next = steps.find(({order}) => order > current.order);
  return (
    <ModalBase visible animation="fade" onRequestClose={onStop}>
      {frame && (
        <>
          <Spotlight frame={frame} />
          <View style={[styles.tooltip, besideFrame(frame, height, safeAreaInsets.top)]}>
            <Tooltip
              text={current.text}
              onStop={onStop}
              onNext={next && (() => tour.goTo(next))}
              onPrevious={previous && (() => tour.goTo(previous))}
            />
          </View>
        </>
      )}
    </ModalBase>
  );
}

/** Of an element that is no longer there: the sentence still needs a place, or nobody could leave. */
const nowhere: LayoutRectangle = {x: 0, y: 0, width: 0, height: 0};

/** Where an element is in the window, also while it moves: a tab slides in, the phone turns. */
function useFrame(element?: RefObject<View | null>) {
  const [frame, setFrame] = useState<LayoutRectangle>();
  useEffect(() => {
    const measure = async () => {
      const place = (await measureInWindow(element?.current)) ?? nowhere;
      setFrame(last => (isEqual(last, place) ? last : place));
    };
    measure();
    const timer = setInterval(measure, 100);
    return () => clearInterval(timer);
  }, [element]);
  return frame;
}

const styles = StyleSheet.create({
  tooltip: {position: 'absolute', left: 12, right: 12},
});
