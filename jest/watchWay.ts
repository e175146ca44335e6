import {navigationRef} from '@/runtime/links';

/**
 * Keeps the app where it is, and tells where links would have led it:
 *
 *     const way = watchWay();
 *     fireEvent.press(screen.getByText('Offers'));
 *     expect(way()).toMatchObject({name: 'Promotions'});
 */
export function watchWay() {
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => {});
  return () => (dispatch.mock.lastCall?.[0] as {payload?: object} | undefined)?.payload;
}
