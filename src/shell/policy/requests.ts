import {MakeRequest} from '@/runtime/net';

/** Where the page about the advertising id lies. */
export const fetchPolicyContentLink = () =>
  MakeRequest<{key: string; value: string}[]>({
    path: 'configuration/app/FEATURE',
    params: {key: 'adid_policy_url'},
  });
