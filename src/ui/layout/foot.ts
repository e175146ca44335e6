import {useIsFocused} from '@react-navigation/native';
import {useEffect, useId} from 'react';
import {createStore, useStore} from '@/runtime/storage';

/** What stands over the lower edge of the page in front, by how high it reaches. */
const feet = createStore<Record<string, number>>({});

/** Messages stand above the buttons at the foot of a page. How high do these reach? */
export function useFoot(height: number): void {
  const id = useId();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !height) return;
    feet.setState({[id]: height});
    return () => feet.setState(({[id]: _gone, ...others}) => others, true);
  }, [id, isFocused, height]);
}

export const useHighestFoot = (): number =>
  useStore(feet, heights => Math.max(0, ...Object.values(heights)));
