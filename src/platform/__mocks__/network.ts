const listeners = new Set<() => void>();

export function onNetworkBack(tell: () => void): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

/** The phone finds a network again. */
export const bringNetworkBack = () => listeners.forEach(tell => tell());
