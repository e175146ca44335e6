import {Platform} from 'react-native';

/** For scrolling contents that may hold no control: a browser's arrow keys move what has the focus. */
export const scrollsByKeys = Platform.select({web: {tabIndex: 0} as const});
