import {createContext, type RefObject} from 'react';
import type {View} from 'react-native';
import {createStore} from 'zustand';

export interface TutorialStep {
  id: string;
  /** Position in the tour, from 1. */
  order: number;
  text: string;
}

/** The steps of a tour, in their order: what each says, by its id. */
export const tourSteps = <Id extends string>(texts: Record<Id, string>) =>
  Object.fromEntries(
    Object.entries(texts).map(([id, text], index) => [id, {id, order: index + 1, text}]),
  ) as Record<Id, TutorialStep>;

/** A step whose element is on the screen. */
interface PlacedStep extends TutorialStep {
  element: RefObject<View | null>;
  /** Scrolls to it, in the tab where it is. */
  reveal: () => void;
}

interface TourState {
  /** In tour order. */
  steps: PlacedStep[];
  /** None while no tour runs. */
  current?: PlacedStep;
}

/** The steps of one screen and the one that its tour has reached. */
export function createTour() {
  const store = createStore<TourState>(() => ({steps: []}));
  const goTo = (current: PlacedStep) => {
    current.reveal();
    store.setState({current});
  };
  return {
    store,
    /** Adds a step for as long as its element is there; returns what takes it away. */
    place(step: PlacedStep) {
      store.setState(({steps}) => ({steps: [...steps, step].sort((a, b) => a.order - b.order)}));
      return () => store.setState(({steps}) => ({steps: steps.filter(placed => placed !== step)}));
    },
    start: () => store.getState().steps.slice(0, 1).forEach(goTo),
    goTo,
    stop: () => store.setState({current: undefined}),
  };
}

export type Tour = ReturnType<typeof createTour>;

/** Outside a screen with a tour, steps are placed nowhere. */
export const TourContext = createContext<Tour | null>(null);
