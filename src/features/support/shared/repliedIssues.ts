import {useState} from 'react';
import {createStore, useStore} from '@/runtime/storage';

/** The ids of the tickets that the seller has answered since the app began, the newest last. */
const store = createStore<readonly string[]>([]);

export const rememberReply = (issueId: string) => store.setState(ids => [...ids, issueId], true);

/** Tells which tickets the seller has answered while this screen is open. */
export function useRepliedIssues(): (issueId?: string | null) => boolean {
  const ids = useStore(store);
  const [before] = useState(ids.length);
  return issueId => !!issueId && ids.includes(issueId, before);
}
