/** Tells each time that the browser has a network again. */
export function onNetworkBack(tell: () => void): () => void {
  window.addEventListener('online', tell);
  return () => window.removeEventListener('online', tell);
}
