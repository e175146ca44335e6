import {createContext, type RefObject} from 'react';
import type {View} from 'react-native';
import {createStore} from 'zustand';

export interface TutorialStep {
  id: string;
  /** Position in the tour, from 1. */
  order: number;
  text: string;
}

/** A step whose element is on the screen. */
interface PlacedStep extends TutorialStep {
  element: RefObject<View | null>;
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
  return {
    store,
    /** Adds a step for as long as its element is there; returns what takes it away. */
    place(step: PlacedStep) {
      store.setState(({steps}) => ({steps: [...steps, step].sort((a, b) => a.order - b.order)}));
      return () => store.setState(({steps}) => ({steps: steps.filter(placed => placed !== step)}));
    },
    start: () => store.setState(({steps}) => ({current: steps[0]})),
    goTo: (current: PlacedStep) => store.setState({current}),
    stop: () => store.setState({current: undefined}),
  };
}

export type Tour = ReturnType<typeof createTour>;

/** Outside a screen with a tour, steps are placed nowhere. */
export const TourContext = createContext<Tour | null>(null);
