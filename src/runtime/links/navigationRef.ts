import {createNavigationContainerRef} from '@react-navigation/native';
import {type RootParams} from '@/routes';

/** Moves the app from where no screen is at hand. The shell binds it to the navigation container. */
export const navigationRef = createNavigationContainerRef<RootParams>();
