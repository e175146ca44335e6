// A browser wakes no page that is closed.
export const isBackgroundFetchAllowed = async (): Promise<boolean> => false;
export const defineBackgroundWork = (_work: () => Promise<void>): void => {};
export const scheduleBackgroundWork = async (_minimumMinutes: number): Promise<void> => {};
