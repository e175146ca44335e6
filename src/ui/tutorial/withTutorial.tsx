import {type ComponentType, useState} from 'react';
import {useStore} from 'zustand';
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
  /** The step that the tour shows, for a screen that has to bring its element into view. */
  currentStep?: TutorialStep;
}

/** Gives a screen a guided tour over the steps marked on it. */
export function withTutorial<P extends object>(
  Screen: ComponentType<P & TutorialProps>,
  {PageEv, ftueKey, tutorialSteps}: TutorialOptions,
) {
  const lastOrder = Math.max(...Object.values(tutorialSteps).map(({order}) => order));

  function ScreenWithTour(props: P) {
    const [tour] = useState(createTour);
    const currentStep = useStore(tour.store, ({current}) => current);

    const stop = () => {
      tour.stop();
      // The mark is only a hint; a tour that could not be marked is not worth a message.
      ftueStorage.completeFTUE(ftueKey).catch(() => {});
      const completed = currentStep?.order === lastOrder;
      PageEv?.target(completed ? 'Tutorial_Completed' : 'Tutorial_Skipped').plain();
    };
    return (
      <TourContext value={tour}>
        <Screen {...props} startTutorial={tour.start} currentStep={currentStep} />
        <TourOverlay tour={tour} onStop={stop} />
      </TourContext>
    );
  }
  ScreenWithTour.displayName = `withTutorial(${Screen.displayName || Screen.name || 'Component'})`;
  return ScreenWithTour;
}
