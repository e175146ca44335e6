import * as BackgroundTask from 'expo-background-task';
import * as TaskManager from 'expo-task-manager';

const TASK = 'background-work';

export const isBackgroundFetchAllowed = async (): Promise<boolean> =>
  (await BackgroundTask.getStatusAsync()) === BackgroundTask.BackgroundTaskStatus.Available;

/**
 * What the app does when the system wakes it. To be called while the code loads: the system may
 * start the app for this alone, without its screens. The system waits for the promise, and may put
 * the app back to sleep the moment it settles.
 */
export function defineBackgroundWork(work: () => Promise<void>): void {
  TaskManager.defineTask(TASK, async () => {
    try {
      await work();
      return BackgroundTask.BackgroundTaskResult.Success;
    } catch {
      return BackgroundTask.BackgroundTaskResult.Failed;
    }
  });
}

/** Asks the system to wake the app now and then, at the earliest after so many minutes, with network. */
export const scheduleBackgroundWork = (minimumMinutes: number): Promise<void> =>
  BackgroundTask.registerTaskAsync(TASK, {minimumInterval: minimumMinutes});
