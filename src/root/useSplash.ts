import {useEffect, useRef} from 'react';
import {hideSplash} from '@/platform/splash';

const AFTER_READY = 100;
const RETRY = 500;
const AT_THE_LATEST = 3_000;

/** Hides the splash soon after the navigation is ready, or when that takes too long. */
export function useSplash(): () => void {
  const isHidden = useRef(false);

  const hide = ({isSecondTry = false} = {}) => {
    if (isHidden.current) return;
    try {
      hideSplash({fade: false});
      isHidden.current = true;
    } catch {
      if (!isSecondTry) setTimeout(() => hide({isSecondTry: true}), RETRY);
    }
  };

  useEffect(() => {
    const timer = setTimeout(hide, AT_THE_LATEST);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- counts from the first drawing
  }, []);

  return () => void setTimeout(hide, AFTER_READY);
}
