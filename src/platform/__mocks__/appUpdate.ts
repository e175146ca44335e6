import {type UpdateEvent} from '../appUpdate';

const listeners = new Set<(event: UpdateEvent) => void>();

export const updatesInApp = true;
export const newerVersion = jest.fn(async (): Promise<string | null> => null);
export const updateApp = jest.fn();
export const installUpdate = jest.fn();
export const onUpdateEvent = (listener: (event: UpdateEvent) => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The store tells how an update goes. */
export const tellOfUpdate = (event: UpdateEvent) => listeners.forEach(listener => listener(event));
