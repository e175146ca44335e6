// Addresses come from the server and from pages: "javascript:" would run inside the app.
const OPENABLE = /^(https?|mailto|tel):/i;

export const openOutside = async (address: string): Promise<void> => {
  if (!OPENABLE.test(address)) throw new Error('This link cannot be opened in a browser');
  window.open(address, '_blank', 'noopener');
};
