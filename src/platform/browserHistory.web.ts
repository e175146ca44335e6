/**
 * Leaves the page that is open one step back. What opens next has to have a root state with a key of its
 * own, as every reset makes it: the navigation library then begins its count of steps afresh. Counted
 * across this one, its way back would end on another page's address.
 */
export const keepPlace = (): void => window.history.pushState(null, '');
