/**
 * Leaves the page that is open one step back. The navigation library writes over it when it starts
 * afresh, and counts no step for a screen that comes beneath another.
 */
export const keepPlace = (): void => window.history.pushState(window.history.state, '');
