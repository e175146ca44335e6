export const dropPicked = (uri: string): void => URL.revokeObjectURL(uri);

/** The browser holds them no longer than the page. */
export const dropAllPicked = (): void => {};
