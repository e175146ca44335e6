import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {leaveApp, onBackButton} from '@/platform/backButton';

/**
 * Asks `handler` when the back button is pressed while the calling screen is in front. The press is
 * dealt with unless the handler returns false. Gives the handler back, for the back icon of the screen:
 *
 *     const goBack = useBackHandler(() => {...});
 */
export function useBackHandler<Handler extends () => unknown>(handler: Handler): Handler {
  const isFocused = useIsFocused();
  const onBack = useEffectEvent(() => {
    try {
      return handler() !== false;
    } catch {
      leaveApp();
      return true;
    }
  });
  useEffect(() => (isFocused ? onBackButton(() => onBack()) : undefined), [isFocused]);
  return handler;
}
