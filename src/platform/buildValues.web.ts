import Constants from 'expo-constants';
import {type BuildValues} from './buildValues';

declare global {
  interface Window {
    /** The server that delivers the page may lay its own addresses over those of the build. */
    buildValues?: Partial<BuildValues>;
  }
}

export const buildValues = {
  ...Constants.expoConfig?.extra,
  ...window.buildValues,
} as BuildValues;
