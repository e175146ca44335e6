import {orvantaPalette} from '../theme/palette';

export const LIGHT_FRAME = '#f5f5f5';

/** Bars and the frame around a page: light above bottom tabs, blue in the drawer's look. */
export const frameColour = (hasBottomTabs: boolean) =>
  hasBottomTabs ? LIGHT_FRAME : orvantaPalette.BLUE_DARK;
