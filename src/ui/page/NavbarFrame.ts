import {createContext, type ReactElement, type ReactNode} from 'react';

/**
 * Draws what every navbar is put into. The app's shell provides its own, so that a campaign's message
 * can take the bar's place and a questionnaire can open beside it.
 */
export const NavbarFrame = createContext((navbar: ReactElement): ReactNode => navbar);
