/**
 * A moment that the test chooses:
 *
 *     const answer = moment();
 *     marketplace.next({path: '/user/logout', after: answer.comes});
 *     ...
 *     answer.come();
 */
export function moment() {
  let come = () => {};
  const comes = new Promise<void>(resolve => (come = resolve));
  return {comes, come};
}
