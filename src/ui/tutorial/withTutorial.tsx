import {type ComponentType, useState} from 'react';
import {ftueStorage} from './ftueStorage';
import {createTour, TourContext, type TutorialStep} from './tour';
import {TourOverlay} from './TourOverlay';

export interface TutorialOptions {
  /** The screen's page tracker. */
  PageEv?: {target(name: string): {plain(): void}};
  /** Marked as done whenever a tour stops. */
  ftueKey: string;
  tutorialSteps: Record<string, TutorialStep>;
}

export interface TutorialProps {
  startTutorial(): void;
}

/** Gives a screen a guided tour over the steps marked on it. */
export function withTutorial<P extends object>(
  Screen: ComponentType<P & TutorialProps>,
  {PageEv, ftueKey, tutorialSteps}: TutorialOptions,
) {
  const lastOrder = Math.max(...Object.values(tutorialSteps).map(({order}) => order));

  function ScreenWithTour(props: P) {
    const [tour] = useState(createTour);

    const stop = () => {
      const {current} = tour.store.getState();
      tour.stop();
      // The mark is only a hint; a tour that could not be marked is not worth a message.
      ftueStorage.completeFTUE(ftueKey).catch(() => {});
      const completed = current?.order === lastOrder;
      PageEv?.target(completed ? 'Tutorial_Completed' : 'Tutorial_Skipped').plain();
    };
    return (
      <TourContext value={tour}>
        <Screen {...props} startTutorial={tour.start} />
        <TourOverlay tour={tour} onStop={stop} />
      </TourContext>
    );
  }
  ScreenWithTour.displayName = `withTutorial(${Screen.displayName || Screen.name || 'Component'})`;
  return ScreenWithTour;
}
