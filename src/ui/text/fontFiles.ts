/** Phones carry the faces inside the app: see the font plugin in the app's configuration. */
export const fontStack = (face: string) => face;
