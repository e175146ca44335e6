/** Only a browser has a history beside the app's own. */
export const keepPlace = (): void => {};
