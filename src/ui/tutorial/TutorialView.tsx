import {type ComponentType, useContext, useEffect, useEffectEvent, useRef} from 'react';
import {View, type ViewProps} from 'react-native';
import {Reveal} from '../layout/reveal';
import {TourContext, type TutorialStep} from './tour';

/** Makes its content one step of the screen's tour. */
export function TutorialView({
  id,
  order,
  text,
  ...rest
}: TutorialStep & Omit<ViewProps, keyof TutorialStep>) {
  const tour = useContext(TourContext);
  const element = useRef<View>(null);
  const bringIntoView = useContext(Reveal);
  const reveal = useEffectEvent(() => element.current && bringIntoView(element.current));
  useEffect(
    () => tour?.place({id, order, text, element, reveal: () => reveal()}),
    [tour, id, order, text],
  );
  // Android would draw no view of its own here, and so measure none.
  return <View {...rest} ref={element} collapsable={false} />;
}

/** The component with a `tutorialStep`, which makes it a step of the screen's tour. */
export function withTutorialView<P extends object>(Component: ComponentType<P>) {
  function StepOfTour({tutorialStep, ...rest}: P & {tutorialStep?: TutorialStep}) {
    const component = <Component {...(rest as unknown as P)} />;
    return tutorialStep ? <TutorialView {...tutorialStep}>{component}</TutorialView> : component;
  }
  StepOfTour.displayName = `withTutorialView(${Component.displayName || Component.name})`;
  return StepOfTour;
}
