import {pathOfAppLink} from './prefixes';

/** Paths of older links and of the web dashboard, and what the app calls them. */
const renamed: readonly {was: string; is: string; query?: string}[] = [
  {was: 'forgot_password', is: 'login', query: 'tab=forgot_password'},
  {was: 'sell-online/resetPassword', is: 'login/resetPassword'},
  {was: 'signup', is: 'login/signup'},
  {was: 'listing-new', is: 'listings'},
  {was: 'metrics', is: 'performance'},
  {was: 'dashboard', is: 'homepage'},
];

/**
 * Puts today's name of a feature at the start of a path, or of the path in a link. Ids, queries and
 * hosts that hold one of the old names stay as they are.
 */
export function updateDeeplink(link: string): string {
  const path = pathOfAppLink(link) ?? link;
  const [, start, name, query] = /^(\/*(?:index\.html\/+)?)([^?#]*)(.*)$/s.exec(path) ?? [];
  const row = renamed.find(({was}) => name === was || name.startsWith(`${was}/`));
  if (!row) return link;
  const renamedPath = start + row.is + name.slice(row.was.length);
  const ownQuery = row.query ? `?${row.query}${query.replace(/^\?/, '&')}` : query;
  return link.slice(0, link.length - path.length) + renamedPath + ownQuery;
}
