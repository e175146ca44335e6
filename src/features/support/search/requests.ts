import {type SupportIssue} from '@/kits/conversation';
import {apiPath, MakeRequest, type RequestResult} from '@/runtime/net';

const unknown: RequestResult<SupportIssue> = {
  error: {message: 'There is no such ticket', httpStatus: 404},
};

/** The ticket of that incident id. Dots alone are none, and would lead the call elsewhere. */
export const searchSupportIssuesFetcher = async (
  incidentId: string,
): Promise<RequestResult<SupportIssue>> =>
  /^\.+$/.test(incidentId) ? unknown : MakeRequest({path: apiPath`support/issues/${incidentId}`});
