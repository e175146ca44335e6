/*
 * Follows one private picture through its life in a browser: fetched with headers, shown from
 * memory, released on unmount.
 */
import {render, screen, waitFor} from '@testing-library/react';
import {SessionImage} from './SessionImage';

const mockHeaders = {X_TOKEN: 'token'};
// Jest moves this call above the imports and lets its factory name an outer variable only if that
// begins with `mock`. The headers are read later, on render, when they have their value.
jest.mock('./sessionOf', () => ({sessionOf: () => mockHeaders}));

test('a picture of our API is asked for with the session, and dropped when it leaves', async () => {
  const fetch = jest.fn(async () => ({ok: true, blob: async () => 'picture'}));
  Object.assign(globalThis, {fetch});
  URL.createObjectURL = () => 'blob:photo';
  URL.revokeObjectURL = jest.fn();

  const {unmount} = render(<SessionImage url="/photo" aria-label="Photo" />);
  await waitFor(() => expect(screen.getByRole('img').getAttribute('src')).toBe('blob:photo'));
  // The options also carry an abort signal, so only the headers are compared.
  expect(fetch).toHaveBeenCalledWith('/photo', expect.objectContaining({headers: mockHeaders}));
  unmount();
  expect(URL.revokeObjectURL).toHaveBeenCalledWith('blob:photo');
});
