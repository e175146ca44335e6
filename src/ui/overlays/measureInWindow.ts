import type {RefObject} from 'react';
import type {LayoutRectangle, View} from 'react-native';

/**
 * Where an element is on the screen; nothing when it isn't there. Give the element
 * `collapsable={false}`, or Android may draw no view to measure.
 */
export const measureInWindow = (element: RefObject<View | null>) =>
  new Promise<LayoutRectangle | undefined>(resolve => {
    if (!element.current) return resolve(undefined);
    element.current.measureInWindow((x, y, width, height) =>
      resolve(y === undefined ? undefined : {x, y, width, height}),
    );
  });
