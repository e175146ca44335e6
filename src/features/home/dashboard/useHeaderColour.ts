import {useEffect, useRef} from 'react';
import {useHasBottomTabs} from '@/runtime/remote';
import {LIGHT_FRAME, useSafeAreaColor} from '@/ui/page';
import {orvantaPalette} from '@/ui/theme';

/** With bottom tabs: the strip under the phone's status bar is blue until the widgets reach it. */
export function useHeaderColour() {
  const hasBottomTabs = useHasBottomTabs();
  const {setSafeAreaColor} = useSafeAreaColor();
  const end = useRef(Infinity);

  const follow = (y: number) => {
    if (!hasBottomTabs) return;
    setSafeAreaColor(y <= 0 || y < end.current ? orvantaPalette.BLUE_DARK : LIGHT_FRAME);
  };
  // eslint-disable-next-line react-hooks/exhaustive-deps -- it begins at the top
  useEffect(() => follow(0), []);

  return {follow, endAt: (y: number) => void (end.current = y)};
}
