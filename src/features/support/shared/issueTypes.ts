import {useEffect} from 'react';
import {type IssueTypeEntry} from '@/routes/support';
import {apiPath, MakeRequest, useRequest} from '@/runtime/net';

const getIssueTypes = () => MakeRequest<IssueTypeEntry[]>({path: 'support/issueTypes'});

/** What tickets can be about. It hardly ever changes, so the list of the last time is there at once. */
export function useIssueTypes() {
  const [request, {fetch}] = useRequest(
    getIssueTypes,
    {cache: {id: 'support_issue_types', strategy: 'SWR', validity: '1d'}},
    {loading: true},
  );
  useEffect(() => void fetch(), [fetch]);
  return {...request, reload: fetch};
}

/** What they can be about within one of those. */
export const getSubIssueTypes = (issueTypeId: IssueTypeEntry['id']) =>
  MakeRequest<IssueTypeEntry[]>({path: apiPath`support/issueTypes/${issueTypeId}`});
