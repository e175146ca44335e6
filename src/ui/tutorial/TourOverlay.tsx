import {type RefObject, useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useStore} from 'zustand';
import {ModalBase} from '../overlays/ModalBase';
import {type Frame, Spotlight} from './Spotlight';
import {Tooltip} from './Tooltip';
import type {Tour} from './tour';

const GAP = 8;
/** Kept for the sentence when its element fills the screen. */
const MIN_ROOM = 160;

/** On the side of the element that has more room. */
function besideFrame({y, height}: Frame, windowHeight: number) {
  const below = windowHeight - y - height;
  const furthest = windowHeight - MIN_ROOM;
  return below > y
    ? {top: Math.min(y + height + GAP, furthest)}
    : {bottom: Math.min(windowHeight - y + GAP, furthest)};
}

interface TourOverlayProps {
  tour: Tour;
  onStop(): void;
}

/** Shows the step that the tour has reached: its element lit, its sentence beside it. */
export function TourOverlay({tour, onStop}: TourOverlayProps) {
  const {steps, current} = useStore(tour.store);
  const frame = useFrame(current?.element);
  const {height} = useWindowDimensions();
  if (!current) {
    return null;
  }

  const previous = steps.findLast(({order}) => order < current.order);
  const next = steps.find(({order}) => order > current.order);
  return (
    <ModalBase visible animation="fade" onRequestClose={onStop}>
      {frame && (
        <>
          <Spotlight frame={frame} />
          <View style={[styles.tooltip, besideFrame(frame, height)]}>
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

/** Where an element is in the window, also while it moves: a tab slides in, the phone turns. */
function useFrame(element?: RefObject<View | null>) {
  const [frame, setFrame] = useState<Frame>();
  useEffect(() => {
    const measure = () =>
      element?.current?.measureInWindow((x, y, width, height) =>
        setFrame(last =>
          last && last.x === x && last.y === y && last.width === width && last.height === height
            ? last
            : {x, y, width, height},
        ),
      );
    measure();
    const timer = setInterval(measure, 100);
    return () => clearInterval(timer);
  }, [element]);
  return frame;
}

const styles = StyleSheet.create({
  tooltip: {position: 'absolute', left: 12, right: 12},
});
