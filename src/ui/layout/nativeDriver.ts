import {Platform} from 'react-native';

/** Animates apart from the app's code, so that a busy screen doesn't stutter. A browser has none. */
export const useNativeDriver = Platform.OS !== 'web';
