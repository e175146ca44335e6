import {orvantaPalette} from '../theme/palette';

/** Bars and the frame around a page: light grey above bottom tabs, blue in the drawer's look. */
export const frameColour = (hasBottomTabs: boolean) =>
  hasBottomTabs ? '#f5f5f5' : orvantaPalette.BLUE_DARK;
