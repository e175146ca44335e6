/** Leaves the page that is open one step back: a navigation that starts afresh writes over it. */
export const keepPlace = (): void => window.history.pushState(null, '');
