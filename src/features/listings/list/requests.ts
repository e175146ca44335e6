import {MakeRequest} from '@/runtime/net';

export const fetchListingsTabs = () =>
  MakeRequest<{tabs?: {key: string; name: string}[] | null}>({path: '/listings/active/tabs'});
