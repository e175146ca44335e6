import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/**
 * In the place of a screen that no longer knows what it was opened for, as after a browser's reload:
 * leads back, or to the list from which it opens.
 */
export function BackToList({openList}: {openList: () => void}) {
  const navigation = useNavigation();
  const leave = useEffectEvent(() => (navigation.canGoBack() ? navigation.goBack() : openList()));
  useEffect(() => leave(), []);
  return null;
}
