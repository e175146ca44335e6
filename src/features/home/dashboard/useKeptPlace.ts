import {type RefObject, useEffect, useRef, useState} from 'react';
import {type ScrollView} from 'react-native';
import {createStore, onUserReset} from '@/runtime/storage';

/** How long the content may take to grow as high again as it was. */
const PATIENCE = 3_000;

const place = createStore({y: 0});
onUserReset(() => place.setState({y: 0}));

/**
 * Takes the seller back to where they left the dashboard. The orders clear all other screens away, so
 * it is made anew for whoever comes from there.
 */
export function useKeptPlace(scrollView: RefObject<ScrollView | null>) {
  /** 0 once it is reached for good, or the seller touches the dashboard. */
  const goal = useRef(0);
  const [isReturning] = useState(() => place.getState().y > 0);
  const stop = () => void (goal.current = 0);

  useEffect(() => {
    goal.current = place.getState().y;
    const timer = setTimeout(() => (goal.current = 0), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return {
    isReturning,
    keep(y: number) {
      if (!goal.current) place.setState({y});
    },
    /** Whenever there may be more to scroll through. */
    goOn() {
      if (goal.current) scrollView.current?.scrollTo({y: goal.current, animated: false});
    },
    stop,
  };
}
