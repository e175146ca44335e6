import type {LayoutRectangle, View} from 'react-native';

/**
 * Where an element is on the screen; nothing when it isn't there. Give the element
 * `collapsable={false}`, or Android may draw no view to measure.
 */
export const measureInWindow = (element: View | null | undefined) =>
  new Promise<LayoutRectangle | undefined>(resolve => {
    if (!element) return resolve(undefined);
    element.measureInWindow((x, y, width, height) =>
      resolve(y === undefined ? undefined : {x, y, width, height}),
    );
  });
